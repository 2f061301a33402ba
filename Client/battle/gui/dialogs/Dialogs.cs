/*
 * Shows the lines spoken by persons of the mission, the pop-ups that fade by themselves and the
 * hints for widgets that are held down. Most of the logic is in the pop-up: Show either displays a
 * text or queues it, a finished fade calls Hide, and Hide lets the next one in. A text with a
 * timer skips the queue and counts down to the server's start time before it fades. The hint
 * classes share the handling of the press and differ in which texts they pick.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A person of the mission speaks.</summary>
public class GUIBattleGeneralDialog : SceneComponent
{
    [FromTemplate] private SceneObject m_avatar = null!;
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private UILabel m_labelContent = null!;

    private SceneObject? m_avatarInstance;
    private string m_avatarPath = "";

    /// <summary>
    /// Is -1 before the first Initiate and again once the dialog is disabled, so it names a text
    /// only while one is up.
    /// </summary>
    public int StringId { get; private set; } = -1;
    public SceneObject GameObjectCache => SceneObject;

    public void Initiate(int personId, int stringId)
    {
        StringId = stringId;
        // If the id is unknown or there are no persons at all, the error is logged and the text
        // still appears, under the header ERROR.
        Person? person = ClientContext.Persons?.GetValueOrDefault(personId);
        if (person == null)
            SCDebug.Error($"Invalid dialog person (personId={personId})");
        ShowPortrait(person?.Prefab ?? "");
        m_labelHeader.Text = person == null ? "ERROR" : Texts.Expand(person.Name).ToUpperIgnoreTurkish();
        m_labelContent.Text = Texts.Get(stringId);
    }

    protected override void OnDisabled()
    {
        StringId = -1;
        ShowPortrait("");
    }

    /// <summary>
    /// Does nothing when the path is the one already shown, so the portrait isn't rebuilt while the
    /// same person goes on speaking. Otherwise the old instance is destroyed before another takes
    /// its place.
    /// </summary>
    private void ShowPortrait(string path)
    {
        if (!Hud.Changed(ref m_avatarPath, path))
            return;
        SceneObject.Destroy(m_avatarInstance);
        m_avatarInstance = path == "" ? null : LoomTools.AddChild(m_avatar, Assets.Load<SceneObject>(path));
    }
}

public class GUIBattleGeneralDialogHideAction : SceneComponent
{
    public void OnClick() => Hud.Layouts.GeneralDialog.CloseDialogIfActive();
}

/// <summary>
/// A header and a text that fade by themselves, at once or after counting down to the battle's start. What comes meanwhile,
/// or while the menu is open, waits its turn.
/// </summary>
public class GUIBattlePopupDialog : SceneComponent
{
    private const int Second = 1000;

    /// <summary>A second that is older than this when the countdown begins isn't shown.</summary>
    private const int FreshMilliseconds = 100;

    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private UILabel m_labelContent = null!;
    [FromTemplate] private SceneObject m_goTimer = null!;
    [FromTemplate] private UILabel m_labelTimer = null!;
    [FromTemplate] private ClipPlayer m_animationTimer = null!;
    [FromTemplate] private Tween m_tweenSlow = null!;
    [FromTemplate] private Tween m_tweenFast = null!;

    /// <summary>Where it stands for whoever watches, and has the list of players at the right.</summary>
    [FromTemplate] private float m_placeBesidePlayers;

    /// <summary>
    /// Holds whole calls in order of arrival; each one runs Show again with its own arguments.
    /// </summary>
    private readonly Queue<Action> m_waiting = [];
    private SaveData? m_saveData;

    private bool MustWait => SceneObject.ActiveSelf || Hud.GUI2D.ObjectivesPanel.IsOnScreen;

    /// <summary>
    /// Measured on the server's clock; zero or negative once the start time has come.
    /// </summary>
    private static int MillisecondsToStart => Utils.CheckedLongToInt(ClientBattleContext.LogicExecutor.ServerStartTime - Utils.GetServerMilliTicks());

    public void Show(int headerId, int stringId, bool withTimer) => Show(Texts.Get(headerId), Texts.Get(stringId), withTimer, true);

    /// <summary>
    /// A dialog with a timer never waits but replaces what is showing, since a queued countdown
    /// could miss the start.
    /// </summary>
    public void Show(string header, string text, bool withTimer, bool closeOthers)
    {
        if (!withTimer && MustWait)
        {
            m_waiting.Enqueue(() => Show(header, text, false, closeOthers));
            return;
        }
        if (closeOthers)
            BattleWindowUtils.CloseDialogs();
        // A dialog that is really shown discards the saved one. A call that was only queued has
        // returned above and leaves it alone.
        m_saveData = null;
        // A countdown or fade left over from the previous text would still end in Hide and close
        // the new one early, so both are stopped before the next begins.
        StopAllRoutines();
        SceneObject.SetActive(true);
        (m_labelHeader.Text, m_labelContent.Text) = (header, text);
        m_goTimer.SetActive(withTimer);
        EmberUtils.StopTweeners([m_tweenSlow, m_tweenFast]);
        if (withTimer)
            StartRoutine(CountDown());
        else
            FadeOut(m_tweenSlow);
        m_table.Reposition();
        Hud.GUI2D.TopPanelTable.Reposition();
    }

    /// <summary>Keeps a dialog for the moment at which the start is appointed.</summary>
    public void SaveDataShow(int headerId, int stringId) => m_saveData = new(headerId, stringId);

    /// <summary>
    /// Returns whether a dialog was saved. It is used up by the call, so a second call returns
    /// false.
    /// </summary>
    public bool TrySavedShow()
    {
        if (m_saveData is not { } saved)
            return false;
        m_saveData = null;
        Show(saved.HeaderId, saved.StringId, true);
        return true;
    }

    /// <summary>
    /// Takes a single entry; the next follows when that one hides. Nothing in this class watches
    /// the objectives panel, so an entry held back by it needs this call once the panel is off the
    /// screen.
    /// </summary>
    public void ShowWaiting()
    {
        if (!MustWait && m_waiting.TryDequeue(out var next))
            next();
    }

    protected override void OnEnabled()
    {
        if (Hud.IsWatching)
            Transform.LocalPosition = Transform.LocalPosition with { X = m_placeBesidePlayers };
    }

    private IEnumerator CountDown()
    {
        // Decides whether the second that is already running gets a number. At 4950 ms it is 50 ms
        // old, so shown becomes 0 and the loop displays 5 at once. At 4300 ms it is 700 ms old, so
        // shown stays 5 and the label is blank until 4 is due.
        int shown = GUIUtils.DivCeiling(MillisecondsToStart, Second);
        if (shown * Second - MillisecondsToStart <= FreshMilliseconds)
            shown = 0;
        m_labelTimer.Text = "";
        // One reading serves as both test and value, so remaining is above 0 inside the loop. If
        // the start has already passed, the loop is skipped and the dialog fades at once.
        while (MillisecondsToStart is > 0 and var remaining)
        {
            if (Hud.Changed(ref shown, GUIUtils.DivCeiling(remaining, Second)))
            {
                m_labelTimer.Text = ConvertUtils.IntToStr(shown);
                // Stopped first, so that the clip starts over for each number even if its last run
                // hasn't ended.
                m_animationTimer.Stop();
                m_animationTimer.Play();
                Hud.Play(AudioFile.BattleGUI.ItemIntTimerBattleStart);
                VyrVibro.ImpactMedium();
            }
            yield return null;
        }
        m_goTimer.SetActive(false);
        FadeOut(m_tweenFast);
    }

    private void FadeOut(Tween fade)
    {
        fade.Finished = Hide;
        fade.ResetAndPlay();
    }

    private void Hide()
    {
        // Has to come before ShowWaiting: MustWait is true while this dialog is active, and the
        // queue would not move on.
        SceneObject.SetActive(false);
        Hud.GUI2D.TopPanelTable.Reposition();
        ShowWaiting();
    }

    private sealed record SaveData(int HeaderId, int StringId);
}

/// <summary>Shows the hint window while its widget is held.</summary>
public abstract class GUIBattleHintOnHold : SceneComponent
{
    /// <summary>
    /// Made at first use, because a property initializer can't refer to the object it belongs to.
    /// </summary>
    private PressHint Hint => field ??= new(this, ShowHint, () => Hud.Screen.HintWindow.Close());

    public void OnPress(bool isDown) => Hint.Press(isDown);

    public void OnDragStart() => Hint.Cancel();

    protected abstract bool ShowHint();

    /// <summary>
    /// A widget disabled while it is held may not receive the release, so the hint is cancelled
    /// here as well.
    /// </summary>
    protected override void OnDisabled() => Hint.Cancel();
}

public class GUIBattleHintWindowDisplayer : GUIBattleHintOnHold
{
    [field: FromTemplate] public int HeaderStringId { get; set; }
    [field: FromTemplate] public int TextStringId { get; set; }

    protected override bool ShowHint()
    {
        Hud.Screen.HintWindow.Show(HeaderStringId, TextStringId);
        Hud.Statistics.IncrementLongTapTipCount();
        return true;
    }
}

/// <summary>With one hint for the Confederation and one for the Resistance.</summary>
public class GUIBattleHintWindowDisplayerFractions : GUIBattleHintOnHold
{
    [field: FromTemplate] public int HeaderStringIdF1 { get; set; }
    [field: FromTemplate] public int TextStringIdF1 { get; set; }
    [field: FromTemplate] public int HeaderStringIdF2 { get; set; }
    [field: FromTemplate] public int TextStringIdF2 { get; set; }

    /// <summary>
    /// An own side that belongs to neither fraction gets no hint, and the result is false.
    /// </summary>
    protected override bool ShowHint()
    {
        if (BattleEntityUtils.IsConfederation(Hud.OwnSide))
            Hud.Screen.HintWindow.Show(HeaderStringIdF1, TextStringIdF1);
        else if (BattleEntityUtils.IsResistance(Hud.OwnSide))
            Hud.Screen.HintWindow.Show(HeaderStringIdF2, TextStringIdF2);
        else
            return false;
        return true;
    }
}
