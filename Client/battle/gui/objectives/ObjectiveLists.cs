/*
 * Builds the lists of mission objectives in a battle, one row per objective, with marks for
 * completed and failed ones. GUIBattleObjectiveLists hands a new objective to one of two
 * reconstructors by its type, and a status change to the one that knows the id. Layout runs after
 * a creation and again when the list is enabled. In GUIBattleObjectivesPanel, Show and Hide belong
 * together: Show locks the hotkeys and, outside PvP, pauses the logic; Hide unlocks them, and
 * disabling the panel resumes the logic.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

public enum MissionObjectiveType { Primary, Secondary, Quick }

public enum MissionObjectiveStatus { InProgress, Completed, Failed }

public class GUIBattleObjective : SceneComponent
{
    [FromTemplate] private UILabel m_text = null!;
    [FromTemplate] private SceneObject m_complete = null!;
    [FromTemplate] private SceneObject m_failed = null!;

    public void Create(int stringId)
    {
        m_text.Text = Texts.Get(stringId);
        ChangeStatus(MissionObjectiveStatus.InProgress);
    }

    /// <summary>
    /// Both marks are set from comparisons, so at most one shows and InProgress clears both. A
    /// value outside the enum leaves them as they were.
    /// </summary>
    public void ChangeStatus(MissionObjectiveStatus status)
    {
        if (!Enum.IsDefined(status))
            return;
        m_complete.SetActive(status == MissionObjectiveStatus.Completed);
        m_failed.SetActive(status == MissionObjectiveStatus.Failed);
    }
}

/// <summary>One row for each objective's id; rows are never removed.</summary>
public class GUIBattleObjectivesReconstructor : SceneComponent
{
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    private readonly Dictionary<int, GUIBattleObjective> m_objectivesById = [];

    public int ObjectivesCount => m_objectivesById.Count;

    public void Reposition() => m_table.Reposition();

    /// <summary>
    /// A known id keeps its row and gets the new text, and Create puts its status back to
    /// InProgress. ObjectivesCount therefore grows only with new ids.
    /// </summary>
    public void CreateObjective(int id, int stringId)
    {
        if (!m_objectivesById.TryGetValue(id, out GUIBattleObjective? row))
            m_objectivesById[id] = row = LoomTools.AddChild(SceneObject, m_itemPrefab)!.GetComponent<GUIBattleObjective>()!;
        row.SceneObject.SetActive(true);
        row.Create(stringId);
    }

    /// <summary>
    /// False means that the id has no row here, which tells the caller to try the other list.
    /// </summary>
    public bool ChangeObjectiveStatus(int id, MissionObjectiveStatus status)
    {
        if (!m_objectivesById.TryGetValue(id, out GUIBattleObjective? row))
            return false;
        row.ChangeStatus(status);
        return true;
    }
}

/// <summary>The primary objectives and, below them, the secondary ones.</summary>
public abstract class GUIBattleObjectiveLists : SceneComponent
{
    [FromTemplate] protected GUIBattleObjectivesReconstructor m_primaryObjectivesReconstructor = null!;
    [FromTemplate] private GUIBattleObjectivesReconstructor m_secondaryObjectivesReconstructor = null!;
    [FromTemplate] private SceneObject m_primaryObjectivesHeader = null!;
    [FromTemplate] private SceneObject m_secondaryObjectivesHeader = null!;
    [FromTemplate] private UITable m_mainTable = null!;

    public bool IsOnScreen => SceneObject.ActiveInHierarchy;

    /// <summary>
    /// A Quick objective gets no row; only the layout runs.
    /// </summary>
    public void CreateObjective(int id, int stringId, MissionObjectiveType type)
    {
        if (type == MissionObjectiveType.Primary)
            m_primaryObjectivesReconstructor.CreateObjective(id, stringId);
        else if (type == MissionObjectiveType.Secondary)
            m_secondaryObjectivesReconstructor.CreateObjective(id, stringId);
        LayOut();
    }

    /// <summary>
    /// Primary rows are searched first. If both lists hold the id, only the primary row changes; if
    /// neither does, nothing happens.
    /// </summary>
    public void ChangeObjectiveStatus(int id, MissionObjectiveStatus status)
    {
        if (!m_primaryObjectivesReconstructor.ChangeObjectiveStatus(id, status))
            m_secondaryObjectivesReconstructor.ChangeObjectiveStatus(id, status);
    }

    protected override void OnEnabled() => LayOut();

    /// <summary>
    /// A header shows only while its list has a row. The inner tables are arranged before the main
    /// table is marked for it, because the main one has to place them at their new size.
    /// </summary>
    private void LayOut()
    {
        m_primaryObjectivesHeader.SetActive(m_primaryObjectivesReconstructor.ObjectivesCount > 0);
        m_secondaryObjectivesHeader.SetActive(m_secondaryObjectivesReconstructor.ObjectivesCount > 0);
        m_primaryObjectivesReconstructor.Reposition();
        m_secondaryObjectivesReconstructor.Reposition();
        m_mainTable.RepositionNext = true;
    }
}

public class GUIBattleFixedObjectivesPanel : GUIBattleObjectiveLists;

/// <summary>All objectives in a window, with the ways out of the battle. Unless players meet, the battle waits while it is open.</summary>
public class GUIBattleObjectivesPanel : GUIBattleObjectiveLists
{
    /// <summary>
    /// Key of the row that Show adds when there is no primary objective. From then on the count is
    /// at least 1, so later calls do not add it again.
    /// </summary>
    private const int DefaultObjectiveId = -1;

    [FromTemplate] private GUIDarkenBackgroundPanel m_darkenBackgroundPanel = null!;
    [FromTemplate] private GUIBattleActionEarlyWin m_buttonEarlyWin = null!;
    [FromTemplate] private GUIBattleActionSurrender m_buttonSurrender = null!;
    [FromTemplate] private GUIBattleActionWin m_buttonWin = null!;
    [FromTemplate] private UILayout m_buttonsTable = null!;
    [FromTemplate] private GUIMainCheckboxText m_BuildSetting = null!;
    [FromTemplate] private GUIMainCheckboxText m_OwnUnitSetting = null!;
    [FromTemplate] private GUIMainCheckboxText m_doubleClickNoAirForceSetting = null!;
    [FromTemplate] private GUIMainCheckboxText m_selectAllNoAirForceSetting = null!;

    private readonly LogicPause m_pause = new();

    public void Show()
    {
        if (m_primaryObjectivesReconstructor.ObjectivesCount == 0)
            CreateObjective(DefaultObjectiveId, GUIBattleShortObjectivesPanel.DefaultObjectiveText, MissionObjectiveType.Primary);
        // Exactly one of the first two buttons shows: early win once the battle is won or in a
        // replay, surrender otherwise. The third depends on IsSupported alone.
        bool isOver = ClientBattleContext.IsBattleWon || BattleStartModeHelper.IsReplay;
        m_buttonEarlyWin.SceneObject.SetActive(isOver);
        m_buttonSurrender.SceneObject.SetActive(!isOver);
        m_buttonWin.SceneObject.SetActive(GUIBattleActionWin.IsSupported);
        SceneObject.SetActive(true);
        m_buttonsTable.Reposition();
        Hud.Dispatcher.HotkeyLocker.Lock(this);
        // The hotkeys are already locked here, so a PvP battle gets the lock without the pause and
        // the dark background. The IsPaused test keeps a second Show from pausing again.
        if (BattleStartModeHelper.IsPvP || m_pause.IsPaused)
            return;
        SCDebug.Info("GUIBattleObjectivesPanel.PauseLogic");
        m_pause.Pause();
        m_darkenBackgroundPanel.Show();
    }

    public void Hide()
    {
        // IsPaused must be read before the panel is deactivated, since OnDisabled resumes the
        // pause. It is true only after Show has also darkened the background, so in PvP there is
        // nothing to take back.
        if (m_pause.IsPaused)
        {
            SCDebug.Debug("GUIBattleObjectivesPanel.ResumeLogic");
            m_darkenBackgroundPanel.Hide();
        }
        SceneObject.SetActive(false);
        Hud.Dispatcher.HotkeyLocker.Unlock(this);
    }

    public void OnClick() => Hide();

    protected override void OnFirstUpdate()
    {
        Bind(m_BuildSetting, ClientMainContext.BuildSettingInfoShowFlag, ShowBuildingInfo);
        Bind(m_OwnUnitSetting, ClientMainContext.OwnUnitSettingInfoShowFlag, GameSettings.SetOwnUnitInfo);
        // These two boxes show the inverse of a bit: ticked means that Airforce is absent from the
        // mask. If Airforce were 4, a mask of 7 would give an empty box, and ticking it would
        // store 3.
        BindNoAirForce(m_doubleClickNoAirForceSetting, ClientMainContext.DoubleClickSelectUnit, GUIMainSettingsOperations.OnDoubleClickSelectUnitValueChange);
        BindNoAirForce(m_selectAllNoAirForceSetting, ClientMainContext.SelectAllUnit, GUIMainSettingsOperations.OnSelectAllUnitValueChange);
    }

    /// <summary>
    /// Resuming here and not in Hide also ends the pause when the panel is disabled in some other
    /// way.
    /// </summary>
    protected override void OnDisabled() => m_pause.Resume();

    private static void Bind(GUIMainCheckboxText box, bool value, Action<bool> change)
    {
        box.Initiate(change);
        box.ChangeValue(value);
    }

    /// <summary>The mask's other bits stay as the settings have them.</summary>
    private static void BindNoAirForce(GUIMainCheckboxText box, int mask, Action<int> store) =>
        Bind(box, (mask & GUIMainSettingsUtil.Airforce) == 0, isOn => store(isOn ? mask & ~GUIMainSettingsUtil.Airforce : mask | GUIMainSettingsUtil.Airforce));

    private static void ShowBuildingInfo(bool isOn)
    {
        GameSettings.SetBuildingInfo(isOn);
        foreach (ClientBuilding building in ClientBattleContext.Buildings.Values.Where(building => !building.IsDead))
        {
            // The other indicators must be read before the first SetIndicators clears them. A
            // selected building with a health bar goes to None and then to Selected alone when the
            // setting is turned off, or to Selected with HealthBar when it is turned on.
            ClientBuildingIndicators others = building.Indicators & ~ClientBuildingIndicators.HealthBar;
            building.SetIndicators(ClientBuildingIndicators.None);
            building.SetIndicators(isOn ? others | ClientBuildingIndicators.HealthBar : others);
        }
    }
}
