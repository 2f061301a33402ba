/*
 * Shows short objective texts one after another on a single banner. Setting and completing an
 * objective both just add to a queue; OnUpdate takes the next entry once the Play routine has
 * ended. Play first hides a banner that is up, then shows the new text, if there is one.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A banner with the one thing to do now. Requests are played in their order, each when the last has come to rest.</summary>
public class GUIBattleShortObjectivesPanel : SceneComponent
{
    public const int DefaultObjectiveText = 5260;
    /// <summary>
    /// Stands in the queue among the text ids, so a completion waits its turn behind the texts
    /// requested before it.
    /// </summary>
    private const int Completion = -1;
    private const float SecondsUntilHiding = 1, SecondsBetweenTexts = 0.6f;

    [FromTemplate] private UILabel m_labelShortObjective = null!;
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private SceneObject m_shortObjective = null!;
    [FromTemplate] private Clip m_showAnimation = null!;
    [FromTemplate] private Clip m_hideAnimation = null!;

    private readonly Queue<int> m_requests = [];
    private bool m_hasObjective;

    public void SetQuickObjective(int stringId) => m_requests.Enqueue(stringId);

    public void CompleteQuickObjective() => m_requests.Enqueue(Completion);

    protected override void OnCreated()
    {
        // Only for players with a PvP count of at most 1. A missing Description matches none of
        // the types, so no text is queued.
        if (BattleStartModeHelper.IsPvP && !Hud.IsWatching && ClientContext.PVP_COUNT <= 1
            && ClientBattleContext.Description?.BattleType
                is BattleTypes.RANDOM or BattleTypes.RANKING or BattleTypes.MATCHING or BattleTypes.RANKING_PVE2 or BattleTypes.MATCHING_PVE2)
            SetQuickObjective(DefaultObjectiveText);
    }

    protected override void OnUpdate()
    {
        if (m_requests.Count > 0 && !IsRoutineRunning(nameof(Play)))
            StartRoutine(Play(m_requests.Dequeue()), nameof(Play));
    }

    private IEnumerator Play(int stringId)
    {
        // True if a banner is up, and clears the flag in the same step. A completion with nothing
        // shown therefore ends at once, without waiting. Otherwise, with a hide clip of 0.5 s, 1 +
        // 0.5 + 0.6 = 2.1 s pass before the next text.
        if (Hud.Changed(ref m_hasObjective, false))
        {
            yield return RoutineWait.Seconds(SecondsUntilHiding);
            m_animation.Play(m_hideAnimation.Name);
            yield return RoutineWait.Seconds(m_hideAnimation.Length);
            m_shortObjective.SetActive(false);
            yield return RoutineWait.Seconds(SecondsBetweenTexts);
        }
        if (stringId == Completion)
            yield break;
        m_hasObjective = true;
        m_labelShortObjective.Text = Texts.Get(stringId);
        m_shortObjective.SetActive(true);
        m_animation.Play(m_showAnimation.Name);
        // Keeps the routine running until the clip has ended, which holds back the next request.
        yield return RoutineWait.Seconds(m_showAnimation.Length);
    }
}
