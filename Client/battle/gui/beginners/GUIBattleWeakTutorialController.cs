/*
 * Nudges a beginner in a match by pointing an arrow at the control that would supply what the base
 * lacks. The controller waits until no order has been sent for the configured time, then starts
 * the first quest in _quests that is needed and has rested long enough. A quest walks its items
 * one by one; an item puts up the arrow, reports through IsDone when its step is over and takes
 * the arrow down. Items read the arrow prefab from the controller's static Instance, so it has to
 * be set before a quest starts.
 */
namespace VYR_Assets.Scenes.Battle.Scripts.GUI.WeakTutorial;

/// <summary>In a player's first matches: when they have given no order for a while, an arrow shows what their base lacks.</summary>
public class GUIBattleWeakTutorialController : SceneComponent
{
    private const string SettingsRow = "34", BoostHintsKey = "WeakTutorialBoost";
    private const int LastMatchWithHints = 2, MostBoostHints = 2, FirstHintMilliseconds = 3000;
    private const float CheckSeconds = 1;

    private GUIBattleWeakTutorialQuest[] _quests = [];
    private GUIBattleWeakTutorialQuest? _activeQuest;
    private float _lastCheckTime;
    /// <summary>
    /// In server milliseconds, unlike _lastCheckTime, which is in seconds of Clock.RealTime.
    /// </summary>
    private long _lastActionTime;

    public static GUIBattleWeakTutorialController? Instance { get; private set; }

    [field: FromTemplate] public SceneObject ArrowPrefab { get; private set; } = null!;
    [field: FromTemplate] public SceneObject TipsPrefab { get; private set; } = null!;

    /// <summary>Seconds without an order after which hints come.</summary>
    public int EffectiveActionInterval { get; set; }
    public int HQCount { get; set; }
    public int SDCount { get; set; }

    /// <summary>Seconds before the same hint comes again.</summary>
    public int TutorialInterval { get; set; }

    private static bool IsMatch => ClientBattleContext.Description is { BattleType: >= BattleTypes.ROOM and <= BattleTypes.MATCHING_PVE2 }
        or { Mission.Type: MissionDescription.TYPE_PVP or MissionDescription.TYPE_PVP_BOT };

    public void FinishBoost()
    {
        // The boost quest has to stay first in _quests, as this test and the one in
        // CheckTutorialCondition know it by its place. _quests is filled before a quest can become
        // active, so the index is valid here.
        if (_activeQuest != null && _activeQuest == _quests[0])
            _activeQuest.StopAllItem();
    }

    protected override void OnCreated()
    {
        Instance = this;
        Enabled = !BattleStartModeHelper.IsUndefined && !BattleStartModeHelper.IsMapEditor && !Hud.IsWatching;
        string[] texts = Enabled ? ConfigManager.GetGlobalConfigByID(SettingsRow)?.param.Split(',') ?? [] : [];
        // The row holds four whole numbers in the order idle seconds, control points, depots,
        // pause, such as "20,10,4,60". One bad number or another count of parts fails the pattern,
        // and then none of the four is set.
        if (texts.Select(text => int.TryParse(text, out int number) ? number : (int?)null).ToArray() is [{ } idle, { } points, { } depots, { } pause])
            (EffectiveActionInterval, HQCount, SDCount, TutorialInterval) = (idle, points, depots, pause);
    }

    protected override void OnFirstUpdate()
    {
        // Whoever comes back has had them.
        Enabled = ClientContext.PVP_COUNT <= LastMatchWithHints && IsMatch && ClientBattleContext.ResumptionTick <= 0;
        if (!Enabled)
            return;
        // The count is compared before it goes up, so stored values 0, 1 and 2 still get hints and
        // 3 doesn't.
        ClientContext.PVP_COUNT++;
        // Dates the last order back so that the first hint is due after 3 seconds. With an
        // interval of 20 the time is set 17 seconds into the past; an order sent meanwhile brings
        // back the full wait.
        _lastActionTime = Utils.GetServerMilliTicks() + FirstHintMilliseconds - EffectiveActionInterval * 1000L;
        AICommandHelper.OnAICommandSended += OnAICommandSended;
        // The order is the priority, as the first quest that passes is taken. The numbers in the
        // log lines are only text; the limits come from SDCount and HQCount.
        _quests =
        [
            new("WeakTutorialController Boost - ", CheckConditionBoost, [new GUIBattleWeakTutorialQuestItemButton("btn_boost")]),
            new("WeakTutorialController - 无施工基地", CheckConditionCY, BuildSteps(BuildingType.BU_TYPE_CONSTR_YARD)),
            new("WeakTutorialController - 发电量 <= 耗电量", CheckConditionPS, BuildSteps(BuildingType.BU_TYPE_POWER_STATION)),
            new("WeakTutorialController - 补给中心数量 < 4个", CheckConditionSD, BuildSteps(BuildingType.BU_TYPE_SUPPLY_DEPOT)),
            new("WeakTutorialController - 当前指挥点 < 10点", CheckConditionHQ, [new GUIBattleWeakTutorialQuestItemButton("btn_spawn")]),
        ];
    }

    protected override void OnUpdate()
    {
        if (ClientBattleContext.BattleState != BattleState.Run)
            // What it points at fades away with the battle.
            _activeQuest?.StopAllItem();
        else if (_activeQuest is { IsRunning: true })
            _activeQuest.Update();
        else
            CheckTimeTrigger();
    }

    protected override void OnDestroyed()
    {
        AICommandHelper.OnAICommandSended -= OnAICommandSended;
        _activeQuest?.StopAllItem();
        Instance = null;
    }

    private static GUIBattleWeakTutorialQuestItem[] BuildSteps(int type)
    {
        // The list entry is named after the prototype that the own side has for this type; with no
        // such prototype the id is 0.
        int id = Hud.OwnSide.BuildingPrototypes.Values.FirstOrDefault(building => building.Type == type)?.Id ?? 0;
        return
        [
            new GUIBattleWeakTutorialQuestItemButton("btn_build"),
            new GUIBattleWeakTutorialQuestItemBuild($"btn_bldlist_item_{EntityUtils.NormalizePrototypeId(id)}"),
        ];
    }

    private static bool CheckConditionBoost() => ClientBattleContext.UnitHealthChanged && Preferences.GetInt(BoostHintsKey) < MostBoostHints;

    private static bool CheckConditionCY() => ClientBuildingHelper.GetCountBuildingsWithType(BuildingType.BU_TYPE_CONSTR_YARD) == 0;

    /// <summary>
    /// Demand equal to supply already counts as a shortage.
    /// </summary>
    private static bool CheckConditionPS() => Hud.OwnSide.EnergyDemand >= Hud.OwnSide.EnergySupply;

    private bool CheckConditionSD() => ClientBuildingHelper.GetCountBuildingsWithType(BuildingType.BU_TYPE_SUPPLY_DEPOT) < SDCount;

    private bool CheckConditionHQ() => Hud.OwnSide.ControlPoints < HQCount;

    private void OnAICommandSended(AIComm order) => _lastActionTime = Utils.GetServerMilliTicks();

    private void CheckTimeTrigger()
    {
        if (Clock.RealTime - _lastCheckTime < CheckSeconds)
            return;
        _lastCheckTime = Clock.RealTime;
        if (Utils.GetServerMilliTicks() - _lastActionTime > EffectiveActionInterval * 1000L)
            CheckTutorialCondition();
    }

    private void CheckTutorialCondition()
    {
        // A quest whose elements aren't shown ends at once and begins its pause, so the next check
        // can reach a quest further down.
        _activeQuest = Array.Find(_quests, quest => quest.CheckTimeInterval(TutorialInterval) && quest.IsNeeded());
        if (_activeQuest != null && _activeQuest == _quests[0])
            Preferences.SetInt(BoostHintsKey, Preferences.GetInt(BoostHintsKey) + 1);
        _activeQuest?.Start();
    }
}

/// <summary>One hint: an arrow at one element after the other. Steps whose element isn't shown are skipped.</summary>
public sealed class GUIBattleWeakTutorialQuest(string logLine, Func<bool> isNeeded, GUIBattleWeakTutorialQuestItem[] items)
{
    /// <summary>
    /// Far enough back that a quest can be chosen right from the start, for pauses below 999
    /// seconds.
    /// </summary>
    private float _lastFinishTime = -999;
    /// <summary>
    /// An index equal to the item count means that the quest isn't running.
    /// </summary>
    private int _index = items.Length;

    public bool IsRunning => _index < items.Length;

    public bool IsNeeded() => isNeeded();

    public bool CheckTimeInterval(int seconds) => Clock.RealTime - _lastFinishTime > seconds;

    public void Start()
    {
        SCDebug.Info(logLine);
        StartFrom(0);
    }

    /// <summary>
    /// Call it only while IsRunning, as _index is past the end otherwise.
    /// </summary>
    public void Update()
    {
        if (!items[_index].IsDone)
            return;
        items[_index].Stop();
        StartFrom(_index + 1);
    }

    public void StopAllItem()
    {
        if (IsRunning)
            items[_index].Stop();
        StartFrom(items.Length);
    }

    private void StartFrom(int index)
    {
        _index = index;
        // With two items of which the first isn't shown, the index goes to 1 and the quest runs
        // from there; if neither is shown it reaches 2 and the quest is over.
        while (IsRunning && !items[_index].Start())
            _index++;
        // Stamped at each step as well; the last stamp is the end of the quest, from which
        // CheckTimeInterval measures the pause.
        _lastFinishTime = Clock.RealTime;
    }
}

public abstract class GUIBattleWeakTutorialQuestItem(string widgetName)
{
    private SceneObject? _arrow;

    public abstract bool IsDone { get; }

    protected GUIBattleTutorialWidget? Widget => ClientBattleContext.TutorialController.GetTutorialWidget(widgetName, false);

    public virtual bool Start()
    {
        if (!Widget.IsAlive(out var widget))
        {
            SCDebug.Info($"GUIBattleWeakTutorialQuestItem widget not found {widgetName}");
            return false;
        }
        _arrow = GUIBattleTutorialArrow.PointAt(widget, GUIBattleWeakTutorialController.Instance!.ArrowPrefab);
        return true;
    }

    public virtual void Stop() => SceneObject.Destroy(_arrow);
}

/// <summary>Until the button goes away, as it does when it is pressed.</summary>
public sealed class GUIBattleWeakTutorialQuestItemButton(string widgetName) : GUIBattleWeakTutorialQuestItem(widgetName)
{
    public override bool IsDone => Widget == null;
}

/// <summary>Until any building is placed.</summary>
public sealed class GUIBattleWeakTutorialQuestItemBuild(string widgetName) : GUIBattleWeakTutorialQuestItem(widgetName)
{
    private bool _isPlaced;

    public override bool IsDone => _isPlaced;

    public override bool Start()
    {
        // The same item serves again when the hint is repeated, so the mark of the last run has to
        // go.
        _isPlaced = false;
        if (!base.Start())
            return false;
        // Subscribed only once the arrow is up: a skipped item never gets Stop, which removes the
        // handler.
        AICommandHelper.OnAICommandSended += OnAICommandSended;
        return true;
    }

    public override void Stop()
    {
        AICommandHelper.OnAICommandSended -= OnAICommandSended;
        base.Stop();
    }

    private void OnAICommandSended(AIComm order) => _isPlaced |= order is AICommBuSet;
}
