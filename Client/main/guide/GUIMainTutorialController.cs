/*
 * Leads the player through a scenario with an arrow on one of the scene's anchors. Anchors
 * register through ClientMainContext.TutorialController, and the scenario keeps those that its
 * commands name. On each update it walks the commands from last to first, gives the arrow to the
 * first usable anchor and hides the others' arrows. The controller has to be created before the
 * anchors register, since Register does nothing without it.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Points an arrow at the furthest visible step of the scenario that the scene names. Popups turn it off while they are shown.</summary>
public sealed class GUIMainTutorialController : SceneComponent
{
    [FromTemplate(Optional = true)] private GUIMainTutorialScenario? m_activeScenario;

    private bool m_isOn;

    [field: FromTemplate] public SceneObject ArrowPrefab { get; private set; } = null!;

    public bool IsPlayingUpgradeScenario => BeginsWith("upgrades_tab");
    public bool IsPlayingStoreScenario => BeginsWith("store_tab");
    public bool IsPlayingCasinoScenario => BeginsWith("casino_tab");
    public int ActiveScenarioId => m_activeScenario == null ? -1 : m_activeScenario.QuestId;

    public void TurnOn() => m_isOn = true;

    public void TurnOff() => m_isOn = false;

    public void AddAnchor(GUIMainTutorialAnchor anchor)
    {
        if (m_activeScenario != null)
            m_activeScenario.OfferAnchor(anchor);
    }

    protected override void OnCreated()
    {
        if (!ClientMainContext.IsWarm)
            ClientMainContext.TutorialController = this;
    }

    /// <summary>
    /// Until the first update the flag is false and no arrow is shown.
    /// </summary>
    protected override void OnFirstUpdate() => m_isOn = !ClientMainContext.IsWarm;

    protected override void OnUpdate()
    {
        // This runs while the guide is off too, because Execute is also what hides an arrow that
        // is still showing.
        if (m_activeScenario != null)
            m_activeScenario.Execute(m_isOn);
    }

    private bool BeginsWith(string step) => m_activeScenario != null && m_activeScenario.FirstStep == step;
}

/// <summary>The names of the anchors that lead through a quest, in their order.</summary>
public sealed class GUIMainTutorialScenario : SceneComponent
{
    [FromTemplate] private string[] m_commands = [];
    [FromTemplate] private bool m_isExecuted;

    private readonly Dictionary<string, GUIMainTutorialAnchor> m_anchors = [];

    [field: FromTemplate] public int QuestId { get; private set; }

    /// <summary>
    /// Needs at least one command.
    /// </summary>
    public string FirstStep => m_commands[0];

    /// <summary>
    /// The quest must be in exactly the state that m_isExecuted selects: EXECUTED if it is set,
    /// otherwise READ.
    /// </summary>
    public bool IsActive => ClientContext.ActiveProfile!.Profile.Quests.Exists(
        quest => quest.Description.Id == QuestId && quest.State == (m_isExecuted ? QuestStates.EXECUTED : QuestStates.READ));

    public void OfferAnchor(GUIMainTutorialAnchor anchor)
    {
        if (!m_commands.Contains(anchor.AnchorName))
            return;
        // A newcomer takes the place of an anchor with the same name. The former one's arrow is
        // hidden here because Execute no longer reaches it, and its entry has to go because Add
        // throws on a duplicate key.
        if (m_anchors.Remove(anchor.AnchorName, out var former) && former != null)
            former.HideArrow();
        m_anchors.Add(anchor.AnchorName, anchor);
    }

    /// <summary>
    /// With the steps a, b and c, where c's anchor is inactive, c is hidden, b gets the arrow and
    /// clears showsArrow, and a is then hidden. With showsArrow false from the start, all
    /// registered anchors are hidden.
    /// </summary>
    public void Execute(bool showsArrow)
    {
        for (var i = m_commands.Length - 1; i >= 0; i--)
        {
            if (!m_anchors.TryGetValue(m_commands[i], out var anchor) || anchor == null)
                continue;
            // A dynamic anchor may have been renamed since it registered under this step. The
            // stale entry is dropped and the arrow hidden; Initiate has offered the anchor again
            // under its new name.
            if (anchor.AnchorName != m_commands[i])
                m_anchors.Remove(m_commands[i]);
            else if (showsArrow && anchor.SceneObject.ActiveInHierarchy)
            {
                anchor.ShowArrow();
                showsArrow = false;
                continue;
            }
            anchor.HideArrow();
        }
    }
}

/// <summary>A place that a scenario's step can name.</summary>
public abstract class GUIMainTutorialAnchor : SceneComponent
{
    private SceneObject? m_arrow;

    [field: FromTemplate] public string AnchorName { get; protected set; } = "";

    public virtual void ShowArrow()
    {
        // The arrow is made when first needed, as a child of the anchor, and is then only switched
        // on and off.
        if (m_arrow == null)
            m_arrow = LoomTools.AddChild(SceneObject, ClientMainContext.TutorialController.ArrowPrefab);
        m_arrow!.SetActive(true);
    }

    public void HideArrow()
    {
        if (m_arrow != null)
            m_arrow.SetActive(false);
    }

    protected void Register()
    {
        if (ClientMainContext.TutorialController != null)
            ClientMainContext.TutorialController.AddAnchor(this);
    }
}

public class GUIMainTutorialAnchorStatic : GUIMainTutorialAnchor
{
    protected override void OnCreated() => Register();
}

/// <summary>A step without an arrow.</summary>
public sealed class GUIMainTutorialAnchorFake : GUIMainTutorialAnchorStatic
{
    /// <summary>
    /// Execute still counts this as the step that has the arrow, so no earlier step shows one
    /// meanwhile.
    /// </summary>
    public override void ShowArrow()
    {
    }
}

/// <summary>Named by its owner after what it shows at the moment.</summary>
public sealed class GUIMainTutorialAnchorDynamic : GUIMainTutorialAnchor
{
    public void Initiate(string name)
    {
        // The name comes first, since the scenario files the anchor under it. An arrow left from
        // the former name is then hidden, and the next update shows it again if the new step is
        // due.
        AnchorName = name;
        Register();
        HideArrow();
    }
}
