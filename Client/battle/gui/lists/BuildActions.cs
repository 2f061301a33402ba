/*
 * Serves the buttons around building, training and upgrading. Taps open layouts or send a command,
 * while the counts and the dimming are asked anew from ClientBuildingHelper in OnUpdate.
 * GUIBattleListButton gives the build, spawn and upgrade buttons their blinking and an optional
 * counter. BuildingsOrderQueues is no button but a short memory of unit types per building, and
 * each change to it puts off the moment when it is cleared.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A button that opens a list; a mission can make it blink.</summary>
public abstract class GUIBattleListButton : SceneComponent
{
    [FromTemplate] private Tween m_tweenBlink = null!;
    [FromTemplate(Optional = true)] private UILabel? m_count_label;

    /// <summary>
    /// Below a real count, so that a first count of 0 still replaces the template's text with an
    /// empty one.
    /// </summary>
    private int m_count = -1;

    public void SetBlinkEnabled(bool isOn)
    {
        // Without this, repeated calls with true would restart the blinking from its beginning
        // each time.
        if (m_tweenBlink.SceneObject.ActiveSelf == isOn)
            return;
        m_tweenBlink.SceneObject.SetActive(isOn);
        if (isOn)
            m_tweenBlink.ResetAndPlay();
    }

    protected void ShowCount(int count)
    {
        if (Hud.Changed(ref m_count, count) && m_count_label != null)
            m_count_label.Text = count < 1 ? "" : ConvertUtils.IntToStr(count);
    }
}

public class GUIBattleActionBuild : GUIBattleListButton
{
    public void OnClick() => Hud.Layouts.BuildingList.Activate();

    protected override void OnUpdate() => ShowCount(ClientBuildingHelper.GetConstructBuildingCount());
}

public class GUIBattleActionSpawn : GUIBattleListButton
{
    public void OnClick() => Hud.Layouts.SpawningList.Activate();

    protected override void OnUpdate() => ShowCount(ClientBuildingHelper.GetAllTrainingCount());
}

public class GUIBattleActionUpgrade : GUIBattleListButton
{
    public void OnClick() => Hud.Layouts.BuildingList.Activate(true);
}

public class GUIBattleActionCloseBuildWindow : SceneComponent
{
    public void OnClick() => Hud.Dispatcher.ActivateLayoutBySelection();
}

/// <summary>Sets one rally point for all buildings of a kind of production.</summary>
public class GUIBattleActionQuickSpawnRallyPointSet : SceneComponent
{
    private const int NoBuildingText = 110508;
    private const float DimmedAlpha = 0.6f;

    /// <summary>
    /// Keyed by the category set in the template. Category 3 covers the types of 1 and 2 and adds
    /// the air factory. A key that isn't listed throws in the lookups below.
    /// </summary>
    private static readonly Dictionary<int, sbyte[]> m_buildingCategoryByButtonCategory = new()
    {
        [1] = [BuildingType.BU_TYPE_BARRACKS],
        [2] = [BuildingType.BU_TYPE_ASSAULT_FACTORY, BuildingType.BU_TYPE_ADVANCED_FACTORY],
        [3] = [BuildingType.BU_TYPE_BARRACKS, BuildingType.BU_TYPE_ADVANCED_FACTORY, BuildingType.BU_TYPE_ASSAULT_FACTORY, BuildingType.BU_TYPE_AIR_FACTORY],
        [4] = [BuildingType.BU_TYPE_SHIPYARD],
    };

    [FromTemplate] private int category;
    [FromTemplate] private UISprite m_spriteIcon = null!;
    [FromTemplate] private UISprite m_background = null!;

    public static IReadOnlyList<sbyte> GetBuildingTypes(int category) => m_buildingCategoryByButtonCategory[category];

    public static int GetBuildingsCountForCategory(int category)
    {
        int count = 0;
        // Adds up the types of the category: one assault factory and two advanced ones make 3 for
        // category 2.
        foreach (sbyte type in m_buildingCategoryByButtonCategory[category])
            count += ClientBuildingHelper.GetCountBuildingsWithType(type);
        return count;
    }

    public void OnClick()
    {
        // The dimmed button still takes taps, and answers them with a hint and a refusal.
        if (GetBuildingsCountForCategory(category) > 0)
            Hud.Layouts.QuickSpawnRallyPointSet.Activate(category);
        else
        {
            Hud.ShowHint(Texts.Get(NoBuildingText));
            Hud.Deny();
        }
    }

    protected override void OnUpdate() => m_spriteIcon.Alpha = m_background.Alpha = GetBuildingsCountForCategory(category) > 0 ? 1 : DimmedAlpha;
}

/// <summary>Takes one unit of a type out of the longest queue that holds one.</summary>
public class GUIBattleActionSpawnDelete : SceneComponent
{
    private UnitType? m_unitType;

    public void Init(UnitType unitType) => m_unitType = unitType;

    public void OnClick()
    {
        // Taps do nothing until Init has given a type.
        if (m_unitType is not { } type)
            return;
        // The longest queue is the one with the most training time left, not the most units.
        // Buildings without the type are dropped first, or the longest queue might hold none of
        // it. If no building remains, the result is null and no command is sent.
        ClientBuilding? building = Training.GetBuildingsByUnitType(type)
            .Where(trainer => Training.CountQueued(trainer, type) > 0)
            .MaxBy(trainer => Training.GetUnitTrainingLeftTime(trainer));
        if (building != null)
            AICommandHelper.SendBuildingCancelBuyUnit(building, type);
    }
}

/// <summary>Unit types by building, all forgotten a few seconds after the last change.</summary>
public class BuildingsOrderQueues : StagehandSceneSingleton<BuildingsOrderQueues>
{
    public const float ResetTime = 7;

    private readonly Dictionary<int, Queue<UnitType>> m_buildingsOrderQueues = [];

    public void Enqueue(int buildingId, UnitType type)
    {
        // Leaves an existing queue as it is, so the line below finds one in either case.
        m_buildingsOrderQueues.TryAdd(buildingId, []);
        m_buildingsOrderQueues[buildingId].Enqueue(type);
        RestartReset();
    }

    public void Dequeue(int buildingId)
    {
        // An unknown building or an empty queue removes nothing, yet the countdown still starts
        // again.
        m_buildingsOrderQueues.GetValueOrDefault(buildingId)?.TryDequeue(out _);
        RestartReset();
    }

    /// <summary>In ticks.</summary>
    public int GetBuildingOrderQueueTime(int buildingId) => m_buildingsOrderQueues.GetValueOrDefault(buildingId)?.Sum(type => type.TimeTrain) ?? 0;

    private void RestartReset()
    {
        // Dropping the pending call first leaves one clearing ahead: changes at 0 and 5 seconds
        // clear at 12, not at 7.
        CancelCalls();
        CallLater(nameof(Reset), ResetTime);
    }

    /// <summary>
    /// Forgets the queues of all buildings together, even those unchanged for longer than the rest.
    /// </summary>
    private void Reset() => m_buildingsOrderQueues.Clear();
}
