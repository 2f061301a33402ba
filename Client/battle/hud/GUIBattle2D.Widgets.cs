/*
 * Holds the references through which the layouts, the tutorial's hint and other code reach the
 * widgets of the battle's interface. Most are filled from the template and can be set only by this
 * class. The feed and the two entity panels are built from prefabs in OnCreated, so they are null
 * until then. The last few can be set from outside and may be null at any time, so their users
 * have to test them.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

public partial class GUIBattle2D
{
    // Selection, groups and boosts
    [field: FromTemplate] public SceneObject AnchorBottomLeft { get; private set; } = null!;
    /// <summary>
    /// The field: target puts the attribute on the property's hidden backing field; without it, the
    /// attribute would belong to the property itself.
    /// </summary>
    [field: FromTemplate] public SceneObject AnchorTopCenter { get; private set; } = null!;
    [field: FromTemplate] public SceneObject PanelGroups { get; private set; } = null!;
    /// <summary>
    /// Starts as an empty array and not as null, so a loop over it simply does nothing while there
    /// are no groups.
    /// </summary>
    [field: FromTemplate] public GUIBattleActionGroup[] ButtonGroup { get; private set; } = [];
    [field: FromTemplate] public SceneObject PanelDeselection { get; private set; } = null!;
    [field: FromTemplate] public SceneObject PanelSelection { get; private set; } = null!;
    [field: FromTemplate] public SceneObject ButtonSelectionAll { get; private set; } = null!;
    [field: FromTemplate] public SceneObject ButtonSelectionPolygon { get; private set; } = null!;
    [field: FromTemplate] public SceneObject ButtonSelectionRectangle { get; private set; } = null!;
    [field: FromTemplate] public BattleSelectionRectangleRenderer SelectionRectangle { get; private set; } = null!;
    [field: FromTemplate] public BattleSelectionPolygonRenderer SelectionPolygon { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleAddingSelectionModeController AddingSelectionModeController { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleCurrentBoost ButtonCurrentBoost { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleBoostsReconstructor BoostsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleQuickSelectionUnitsReconstructor QuickSelectionUnitsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleSuperWeapon ButtonSuperWeapon { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleIndicators BattleIndicators { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleBoostApplied BoostApplied { get; private set; } = null!;

    // Special actions of units
    [field: FromTemplate] public GUIBattleUnitSpecButtonsReconstructor UnitSpecButtonsReconstructor { get; private set; } = null!;

    // Confirming, building and mining
    [field: FromTemplate] public SceneObject PanelConfirm { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleClickAction ButtonConfirmOk { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleClickAction ButtonConfirmCancel { get; private set; } = null!;
    /// <summary>
    /// The default panel of every GUIBattleModeLayout, shown whatever the mission allows. When one
    /// such mode follows another, it is in both of the dispatcher's sets and so is not switched off
    /// in between.
    /// </summary>
    [field: FromTemplate] public SceneObject PanelCancelation { get; private set; } = null!;
    /// <summary>
    /// Has one slot for its action. A mode layout fills it in OnPostActivate and empties it in
    /// OnDeactivate; as the dispatcher runs the old layout's OnDeactivate first, the new layout's
    /// action is not wiped out.
    /// </summary>
    [field: FromTemplate] public GUIBattleClickAction ButtonCancelationCancel { get; private set; } = null!;
    [field: FromTemplate] public GUIBattlePanelBuildingSetReconstructor PanelBuildingSet { get; private set; } = null!;
    [field: FromTemplate] public SceneObject ButtonBuild { get; private set; } = null!;
    /// <summary>
    /// OnUpdate looks at this object's own active state: while it is off, the search for possible
    /// upgrades is not made.
    /// </summary>
    [field: FromTemplate] public SceneObject ButtonUpgrade { get; private set; } = null!;
    [field: FromTemplate] public SceneObject ButtonSpawn { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleActionBuild ButtonBuildAction { get; private set; } = null!;
    [field: FromTemplate] public SceneObject PanelBuild { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleListConstruction BuildingsReconstructor { get; private set; } = null!;
    /// <summary>
    /// Its class also answers, through the static CanShowUpgradeButton, whether the inner part of
    /// the upgrade button is shown.
    /// </summary>
    [field: FromTemplate] public GUIBattleListUpgrade BuildingsUpgrader { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleListSpawn BuildingsSpawn { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleUnitMiningReconstructor PanelMiningReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleBuildingPanelMenuUpdater BuildingPanelMenuUpdater { get; private set; } = null!;
    [field: FromTemplate] public SceneObject BuildingContextMenuUpdaterPrefab { get; private set; } = null!;
    [field: FromTemplate] public SceneObject BuildingContextMenuUpdatersParent { get; private set; } = null!;
    [field: FromTemplate] public SceneObject UnitContextMenuUpdaterPrefab { get; private set; } = null!;
    [field: FromTemplate] public SceneObject UnitContextMenuUpdatersParent { get; private set; } = null!;

    // Information, chat, dialogs and watching
    [field: FromTemplate] public GUIModeDescriptor ModeDescriptor { get; private set; } = null!;
    /// <summary>
    /// Hide only starts the closing tween, and the object goes off when that ends. A Show in the
    /// meantime takes the finishing callback away, so the reopened bubble is not switched off.
    /// </summary>
    [field: FromTemplate] public GUITutorialHint TutorialHint { get; private set; } = null!;
    /// <summary>
    /// Whoever switches one of its rows on or off calls Reposition afterwards, as the tutorial's
    /// hint does, since the layout depends on what is active at that moment.
    /// </summary>
    [field: FromTemplate] public GUIBattleTopPanelTable TopPanelTable { get; private set; } = null!;
    [field: FromTemplate] public GUIInfoTimer InfoTimer { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleTimeWarning TimeWarning { get; private set; } = null!;
    [field: FromTemplate] public GUIBattlePopupDialog PopupDialog { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleGeneralDialog GeneralDialog { get; private set; } = null!;
    [field: FromTemplate] public SceneObject ButtonObjectives { get; private set; } = null!;
    /// <summary>
    /// Switched off in OnCreated, whatever state the template leaves it in.
    /// </summary>
    [field: FromTemplate] public GUIBattleSettingsWindow ObjectivesPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleShortObjectivesPanel ShortObjectivesPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleFixedObjectivesPanel FixedObjectivesPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleProgressBarSideReconstructor ProgressBarSide { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleProgressBarFlagsReconstructor ProgressBarFlags { get; private set; } = null!;
    [field: FromTemplate] public BattleFullScreenFlashEffector FullScreenFlashEffector { get; private set; } = null!;
    [field: FromTemplate] public BattleFullScreenEventObjectEffector FullScreenEventObjectEffector { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleChatButton ChatButton { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleChatWindow ChatWindow { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleChatCategoryWindow ChatCategoryWindow { get; private set; } = null!;
    /// <summary>
    /// OnCreated switches this on and ChatHistory off, so a battle begins with the posts and
    /// without the history.
    /// </summary>
    [field: FromTemplate] public GUIBattleChatPostReconstructor ChatPostReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleChatHistory ChatHistory { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleChatButtonSendText ChatButtonSendText { get; private set; } = null!;
    [field: FromTemplate] public SceneObject TopCollider { get; private set; } = null!;
    /// <summary>
    /// Initiated in OnCreated whether or not a replay is running, and before the dispatcher is
    /// given this interface, so its Initiate can't rely on finding it there. The same holds for
    /// ObControler.
    /// </summary>
    [field: FromTemplate] public GUIBattleReplayControler ReplayControler { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleOBControler ObControler { get; private set; } = null!;

    /// <summary>
    /// A plain field, so the attribute needs no target; unlike the properties above, it can be
    /// replaced from outside.
    /// </summary>
    [FromTemplate] public GUICommonMessage common_message = null!;

    /// <summary>
    /// A child of the feed's anchor, so it moves along when LowerFeed shifts that anchor.
    /// </summary>
    public GUIInfoFeedReconstructor InfoFeed { get; private set; } = null!;
    /// <summary>
    /// Created switched off, like the big one; whoever wants to show it has to activate its object.
    /// </summary>
    public GUIBattleEntityInfoPanel EntityInfoPanel { get; private set; } = null!;
    public GUIBattleEntityInfoPanel EntityInfoPanelBig { get; private set; } = null!;

    // Made by their buttons when first needed.
    public GUIBattleChatInputWindow? ChatInputWindow { get; set; }
    /// <summary>
    /// Of the same class as ChatInputWindow but kept apart, so making one leaves the other null.
    /// </summary>
    public GUIBattleChatInputWindow? ChatObInputWindow { get; set; }
    public GUIBattleDetailWindow? BattleDetailWindow { get; set; }
    public SceneObject? ChaoDetailWindow { get; set; }
}
