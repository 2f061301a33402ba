/*
 * Gathers the references of the battle scene in one place, reached through
 * ClientBattleContext.Screen once OnCreated has run. Properties marked FromTemplate come from the
 * scene's template; the rest are filled while the battle loads or by the battle window's own
 * parts. Many are declared non-null but start as null, so when something is read matters: the
 * compiler gives no warning if it is too early. The one value with behaviour is UISwitcher, which
 * tells its listeners of each assignment.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>The switchboard of the battle scene: whatever the view needs of the scene, it finds here.</summary>
public sealed partial class BattleScreen : SceneComponent
{
    /// <summary>
    /// Starts as a new object, so that UISwitcher can be read before the mission sets one; a replay
    /// restart replaces it.
    /// </summary>
    private BattleUISwitcher m_uiSwitcher = new();

    /// <summary>
    /// Tells only of later assignments, so a new listener should read UISwitcher once for itself.
    /// The handlers are dropped on a replay restart and when the screen is destroyed.
    /// </summary>
    public event Action<BattleUISwitcher>? OnUISwitcherChanged;

    /// <summary>The root of the interface.</summary>
    [field: FromTemplate] public SceneObject Root { get; private set; } = null!;
    /// <summary>
    /// From here to EffectsNode the nodes are parents for what the battle creates. All twelve must
    /// be empty before a replay starts again, and ReplayRestartCheckNodes reports those that
    /// aren't. A new node of this kind belongs in that check too.
    /// </summary>
    [field: FromTemplate] public Transform UnitsNode { get; private set; } = null!;
    [field: FromTemplate] public Transform BuildingsNode { get; private set; } = null!;
    [field: FromTemplate] public Transform NeutralBuildingsNode { get; private set; } = null!;
    [field: FromTemplate] public Transform NewBuildingNode { get; private set; } = null!;
    /// <summary>
    /// Emptied by ReplayRestartDestroyBullets, not along with the interface.
    /// </summary>
    [field: FromTemplate] public Transform BulletsNode { get; private set; } = null!;
    [field: FromTemplate] public Transform MinesNode { get; private set; } = null!;
    [field: FromTemplate] public Transform OthersNode { get; private set; } = null!;
    [field: FromTemplate] public Transform TrashesNode { get; private set; } = null!;
    [field: FromTemplate] public Transform ActionsNode { get; private set; } = null!;
    [field: FromTemplate] public Transform ActionsTopNode { get; private set; } = null!;
    [field: FromTemplate] public Transform ActionsGUINode { get; private set; } = null!;
    /// <summary>
    /// Emptied twice in a replay restart, since resetting the battle adds effects after the first
    /// time.
    /// </summary>
    [field: FromTemplate] public Transform EffectsNode { get; private set; } = null!;
    /// <summary>
    /// Handed to AudioHelper in OnCreated; it takes no part in the emptying or the check on a
    /// replay restart.
    /// </summary>
    [field: FromTemplate] public Transform SoundsNode { get; private set; } = null!;

    [field: FromTemplate] public ClientBattleAppearance Appearance { get; private set; } = new();
    /// <summary>
    /// These entries carry state: Initiate ties one to a side and its index, and its forest
    /// material is made once and then kept. Changing the index later would not rename that
    /// material.
    /// </summary>
    [field: FromTemplate] public ClientBattleSideAppearance[] SideAppearancesF1 { get; private set; } = [];
    [field: FromTemplate] public ClientBattleNeutralSideAppearance NeutralSideAppearance { get; private set; } = new();
    [field: FromTemplate] public NewBuildingAppearance NewBuildingAppearance { get; private set; } = new();
    /// <summary>
    /// Read when a side's forest material is first asked for, so it must be set by then.
    /// </summary>
    [field: FromTemplate] public Shader UnitInForestShader { get; private set; } = null!;
    [field: FromTemplate] public Shader BuildingTransparentShader { get; private set; } = null!;
    [field: FromTemplate] public Shader BuildingWaterTransparentShader { get; private set; } = null!;

    // Construction grounds by faction; the first is for buildings one cell wide.
    [field: FromTemplate] public SceneObject[] BuildingGroundPrefabsF1 { get; private set; } = [];
    [field: FromTemplate] public SceneObject[] BuildingGroundPrefabsF2 { get; private set; } = [];
    [field: FromTemplate] public SceneObject[] BuildingGroundPrefabsF3 { get; private set; } = [];

    /// <summary>
    /// Its distance limits come from the quality settings in OnBattleActivated, which then puts it
    /// back to the default distance.
    /// </summary>
    [field: FromTemplate] public BattlefieldCamera BattlefieldCamera { get; private set; } = null!;
    [field: FromTemplate] public Camera GUI2DCamera { get; private set; } = null!;
    [field: FromTemplate] public Camera CameraTransparentBuilding { get; private set; } = null!;

    [field: FromTemplate] public BattleStarter Starter { get; private set; } = null!;
    [field: FromTemplate] public ActionPrefabCollection ActionPrefabCollection { get; private set; } = null!;
    [field: FromTemplate] public BattleActionEffectManager ActionEffectManager { get; private set; } = null!;
    [field: FromTemplate] public BattleActionEffects ActionEffects { get; private set; } = null!;
    [field: FromTemplate] public ClientBoostAppearances BoostAppearances { get; private set; } = null!;
    [field: FromTemplate] public CameraShakeController CameraShakeController { get; private set; } = null!;
    [field: FromTemplate] public BattleGridDrawer GridDrawer { get; private set; } = null!;
    [field: FromTemplate] public BattleFightDetector FightDetector { get; private set; } = null!;
    [field: FromTemplate] public AudioBattleVoicesPlayer BattleVoicesPlayer { get; private set; } = null!;
    [field: FromTemplate] public BattleInputKeyManager InputKeyManager { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleDispatcher GUIBattleDispatcher { get; private set; } = null!;
    [field: FromTemplate] public BattleFogRenderer FogRenderer { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleMinimapFogRenderer MinimapFogRenderer { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleChatMarkerManager ChatMarkerManager { get; private set; } = null!;
    /// <summary>
    /// OnCreated overwrites its receive timeout, so a value set in the template has no effect.
    /// </summary>
    [field: FromTemplate] public MessageWaiter MessageWaiter { get; private set; } = null!;
    /// <summary>
    /// Passed to the waiting and dialog windows in OnBattleInitiate, so it must be there before
    /// that call.
    /// </summary>
    [field: FromTemplate] public GUIWindowManager WindowManager { get; private set; } = null!;

    [field: FromTemplate] public SpriteAtlas AtlasBoost0 { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasBoost1 { get; private set; } = null!;
    [field: FromTemplate] public SceneObject FinalAnimationWinPrefab { get; private set; } = null!;
    [field: FromTemplate] public SceneObject FinalAnimationDefeatPrefab { get; private set; } = null!;
    [field: FromTemplate] public SceneObject FinalAnimationEndPrefab { get; private set; } = null!;

    // Made while the battle loads.
    public GUIBattleContextMenuScaleUpdater ContextMenuScaleUpdater { get; private set; } = null!;
    /// <summary>
    /// This and the windows below are null until OnBattleInitiate. They are made once and outlive a
    /// replay restart, so references to them stay good.
    /// </summary>
    public GUIHint GUIHint { get; private set; } = null!;
    public GUIHintWindow HintWindow { get; private set; } = null!;
    /// <summary>
    /// Initiated with darker set to false, unlike the dialog window, which takes only the window
    /// manager.
    /// </summary>
    public GUIWaitingWindow WaitingWindow { get; private set; } = null!;
    public GUIDialogWindow DialogWindow { get; private set; } = null!;
    public GUICommonDialog GUICommonDialog { get; private set; } = null!;
    public GUIUnitTipsWindow UnitTipsWindow { get; private set; } = null!;

    /// <summary>That of the own side's faction.</summary>
    public SpriteAtlas AtlasActive { get; private set; } = null!;

    // Entered by their owners in the battle window.
    public GUIBattleLayouts Layouts { get; set; } = null!;
    /// <summary>
    /// Set to null when a replay restart destroys the window, until the new window's renderer
    /// enters itself; don't keep a copy across a restart.
    /// </summary>
    public GUIBattleMinimapRenderer MinimapRenderer { get; set; } = null!;

    /// <summary>Which controls the mission allows.</summary>
    public BattleUISwitcher UISwitcher
    {
        get => m_uiSwitcher;
        // The field is assigned while the argument is worked out, before a handler runs, so
        // handlers that read UISwitcher see the new value. Writing ?. here would skip the
        // assignment too while nobody listens. Setting the same object again also raises the
        // event.
        set => OnUISwitcherChanged.SCSafeInvoke(m_uiSwitcher = value);
    }

    /// <summary>The first is that of faction 1.</summary>
    [field: FromTemplate] private SpriteAtlas[] Atlases { get; set; } = [];

    /// <summary>
    /// Faction ids count from 1 and the array from 0, so faction 3 gives Atlases[2]. Id 0, or one
    /// above the array's length, throws; a new faction therefore needs its atlas in the template,
    /// in the order of the ids.
    /// </summary>
    public SpriteAtlas GetAtlasFraction(int fractionId) => Atlases[fractionId - 1];
}
