/*
 * Gives the battle interface its component types, with the names and signatures through which
 * panels, lists, indicators, tutorial, replay controls and voices are addressed. The void methods
 * have empty bodies, so a call returns at once and its arguments are dropped. Getters without a
 * setter give a fixed value such as false, null or 0, hand out the component's own SceneObject, or
 * throw when read. Only the settable properties keep what is written to them, some of them in
 * fields marked FromTemplate. No type here calls the methods of another, so no order of calls is
 * enforced, and a call that returns normally is no proof that anything changed on the screen.
 */
namespace com.stonecrow.vyr.scenes.battle.gui
{
public class ClientBoostAppearances : SceneComponent { public void BoostApply(BoostType type) {} }
/// <summary>
/// Shared base of the boost, construction, spawn and upgrade lists, so a caller can hold any of the
/// four and call Reposition. The method is not virtual: a list that declared its own would only
/// hide this one, and a call through the base type would still land here.
/// </summary>
public class GUIBattleBuildingBoostList : SceneComponent { public void Reposition() {} }
/// <summary>
/// The order counts. YesAlways comes first and so has the value 0, which makes it the default of
/// this type; GUIBattleBoostMatcherEmpty answers with that default, and a new name put in front
/// would change its answer.
/// </summary>
public enum GUIBattleBoostMatchResult { YesAlways, YesIfNotZero, No }
public interface IGUIBattleBoostMatcher { GUIBattleBoostMatchResult IsBoostMatch(BoostType type); bool IsYesAllAways(); }
/// <summary>
/// Has no fields, so the one Instance can be shared by many lists at a time. IsBoostMatch gives the
/// enum's zero value, YesAlways, for whatever type it is asked about, while IsYesAllAways gives
/// false. The two answers are independent here, and a caller must not work out one from the other.
/// </summary>
public class GUIBattleBoostMatcherEmpty : IGUIBattleBoostMatcher { public static GUIBattleBoostMatcherEmpty Instance { get; } = new(); public GUIBattleBoostMatchResult IsBoostMatch(BoostType type) => default; public bool IsYesAllAways() => false; }
/// <summary>
/// ListReconstruct doesn't keep the matcher it is given, and reading Matcher throws both before and
/// after that call. Code that needs the matcher later has to hold its own reference.
/// </summary>
public class GUIBattleBoostsReconstructor : GUIBattleBuildingBoostList { public IGUIBattleBoostMatcher Matcher => throw Unbuilt.Yet; public void ListReconstruct(IGUIBattleBoostMatcher matcher) {} public void ListHide() {} }
/// <summary>
/// GameObjectCache stores nothing: each read goes to SceneObject again. The type handed to Initiate
/// may be null, so a caller can pass on "no boost" without a check of its own; the start and finish
/// are given in ticks.
/// </summary>
public class GUIBattleCurrentBoost : SceneComponent { public SceneObject GameObjectCache => SceneObject; public void Initiate(BoostType? type, int startTick, int finishTick) {} public void Blink() {} }
public class GUIBattleBoostApplied : SceneComponent { public void Show(BoostType type) {} public void Hide() {} }
/// <summary>
/// The three indicators are reached only through these getters, and each of them throws when read.
/// Even an expression that merely passes an indicator on as an argument fails before the called
/// method starts.
/// </summary>
public class GUIBattleIndicators : SceneComponent { public GUIBattleResourcesIndicator Resources => throw Unbuilt.Yet; public GUIBattleEnergyIndicator Energy => throw Unbuilt.Yet; public GUIBattleControlPointsIndicator ControlPoints => throw Unbuilt.Yet; }
public class GUIBattleResourcesIndicator : SceneComponent { public void ResourceChanged() {} public void ResourceSpeedChanged() {} public void Blink() {} }
public class GUIBattleEnergyIndicator : SceneComponent { public void EnergyChanged() {} public void Blink() {} }
public class GUIBattleControlPointsIndicator : SceneComponent { public void ControlPointsChanged() {} public void Blink() {} }
public class GUIBattleSuperWeapon : SceneComponent { }
/// <summary>
/// One yes-or-no question for each building type. Unlike the boost matcher it has no third outcome
/// and no question about all types at once.
/// </summary>
public interface IGUIBattleBuildingMatcher { bool IsBuildingMatch(BuildingType type); }
public interface IGUIBattleUnitTypeMatcher { bool IsUnitTypeMatch(UnitType type); }
/// <summary>
/// FilterPrototypes starts as an empty set of the list's own, so it can be added to or searched
/// without a null check. Assigning a set keeps that very object, and later changes by its owner
/// show here too. Setting Hide or the filter only stores the value and rebuilds nothing.
/// GetBarrackType gives null for any id, so its result must be checked before use.
/// </summary>
public class GUIBattleListConstruction : GUIBattleBuildingBoostList { public IGUIBattleBuildingMatcher Matcher => throw Unbuilt.Yet; public HashSet<BuildingType> FilterPrototypes { get; set; } = []; public bool Hide { get; set; } public void ListReconstruct(IGUIBattleBuildingMatcher matcher) {} public void ListHide() {} public void HorizontalScrollTo(BuildingType? type) {} public BuildingLevelType? GetBarrackType(short barracksId) => null; }
/// <summary>
/// Filter and Hide work as in the construction list, but the filter holds unit types.
/// ListReconstruct takes a second argument, so the caller states at each rebuild whether the list
/// is to be repositioned.
/// </summary>
public class GUIBattleListSpawn : GUIBattleBuildingBoostList { public IGUIBattleUnitTypeMatcher Matcher => throw Unbuilt.Yet; public HashSet<UnitType> FilterPrototypes { get; set; } = []; public bool Hide { get; set; } public void ListReconstruct(IGUIBattleUnitTypeMatcher matcher, bool reposition) {} public void UpdateItems() {} public void ListHide() {} }
/// <summary>
/// CanShowUpgradeButton is static and can be asked without a list at hand; the answer is false.
/// ListReconstruct takes no matcher here, unlike in the three sibling lists.
/// </summary>
public class GUIBattleListUpgrade : GUIBattleBuildingBoostList { public void ListReconstruct() {} public void ListHide() {} public static bool CanShowUpgradeButton() => false; }
public class GUIBattleActionBuild : SceneComponent { public void SetBlinkEnabled(bool on) {} }
public class GUIBattleActionSpawn : SceneComponent { public void SetBlinkEnabled(bool on) {} }
public class GUIBattleActionUpgrade : SceneComponent { }
public class GUIBattleActionCloseBuildWindow : SceneComponent { }
/// <summary>
/// GetBuildingTypes is static and throws for any category, so it needs no component but can't be
/// called for a list that may be empty. Its result type is read-only: callers may walk or index it,
/// not change it.
/// </summary>
public class GUIBattleActionQuickSpawnRallyPointSet : SceneComponent { public static IReadOnlyList<sbyte> GetBuildingTypes(int category) => throw Unbuilt.Yet; }
public class GUIBattleActionGroup : SceneComponent { public void Blink() {} }
public class GUIBattleActionDeselect : SceneComponent { }
public class GUIBattleActionSelectionAll : SceneComponent { }
public class GUIBattleActionSelectionPolygon : SceneComponent { }
public class GUIBattleActionSelectionRectangle : SceneComponent { }
public class GUIBattleAddingSelectionModeController : SceneComponent { public void Initiate() {} }
/// <summary>
/// OnClickAction is a plain property, not an event: assigning replaces the handler that was there,
/// and only += keeps both. It is null until somebody sets it, so it has to be invoked with a null
/// check. SetAvailable and SetUnavailable leave it as it is.
/// </summary>
public class GUIBattleClickAction : SceneComponent { public Action? OnClickAction { get; set; } public void SetAvailable() {} public void SetUnavailable() {} }
/// <summary>
/// A plain object, not a component, so its user creates it with new and holds it. The camera isn't
/// kept: GetScale gives 1 wherever the camera is, which leaves a size multiplied by it unchanged.
/// GetContextMenuPosition gives the default vector for any collider.
/// </summary>
public class GUIBattleContextMenuScaleUpdater { public GUIBattleContextMenuScaleUpdater(BattlefieldCamera camera) {} public float GetScale() => 1; public static Vector3 GetContextMenuPosition(Collider collider) => default; }
/// <summary>
/// Common type of the building menu, unit menu and building panel updaters. It has no members, so
/// code that holds one through this type must cast before it can call Initiate or Close. The flag
/// menu updater derives from SceneComponent directly and doesn't fit where this type is asked for.
/// </summary>
public abstract class GUIBattleUpdater : SceneComponent { }
public class GUIBattleBuildingContextMenuUpdater : GUIBattleUpdater { public void Initiate(ClientBuilding building) {} public void ForcedUpdate() {} public void ForcedUpdate2() {} public void UpdateLifeColor() {} public void ClearHealthIndicators() {} public void Close() {} }
/// <summary>
/// The only updater here that implements INotDeactivatedReusable, with its three pool methods. All
/// three are empty, so a reused instance is not reset by them.
/// </summary>
public class GUIBattleUnitContextMenuUpdater : GUIBattleUpdater, INotDeactivatedReusable { public void Initiate(ClientUnit unit) {} public void ForcedUpdate() {} public void UpdateLifeColor() {} public void UpdateTransportBar(bool isInitial) {} public void Close() {} public void PoolPrecreate() {} public void PoolActivate() {} public void PoolDeactivate() {} }
public class GUIBattleFlagContextMenuUpdater : SceneComponent { public void Initiate(ClientFlag flag) {} }
/// <summary>
/// The overloads of Initiate choose by unit or building, those of Show by what the text is placed
/// at: a Transform or a fixed position. The compiler picks by static type, so an IClientEntity must
/// be cast to the unit or building first.
/// </summary>
public class GUIBattleEntityInfoPanel : SceneComponent { public void Initiate(ClientUnit unit) {} public void Initiate(ClientBuilding building) {} public void Show(Transform target, float scaleFactor, string text) {} public void Show(Vector3 position, float scaleFactor, string text) {} }
public class GUIBattleBuildingPanelMenuUpdater : GUIBattleUpdater { public void EnterMenu(ClientBuilding? building) {} public void Reset() {} public void HighLightUpgrade() {} }
/// <summary>
/// Takes either finished text or the number of a text. An int meant to be read as a figure would
/// choose the second overload, so turn it into a string first.
/// </summary>
public class GUITutorialHint : SceneComponent { public void Show(string message) {} public void Show(int stringId) {} public void Hide() {} }
public class GUIBattleChatPostReconstructor : SceneComponent { }
public class GUIBattleChatHistory : SceneComponent { public void Show() {} public void Hide() {} }
public class GUIBattleChatButtonSendText : SceneComponent { public void HideInputWindow() {} }
public class GUIBattleChatInputWindow : SceneComponent { public void Hide() {} }
public class GUIBattleChatButton : SceneComponent { }
public class GUIBattleChatWindow : SceneComponent { public void Show() {} public void Hide() {} }
public class GUIBattleChatCategoryWindow : SceneComponent { public void Hide() {} }
public class GUIBattleChatMarkerManager : SceneComponent { public void Add(ClientBattleSide side, int stringId, int substringId, int markerId, Point2i cell, string? text, ChatStyle chatStyle, int receiverId) {} public void DeferredMarkerAdd(Point2i cell) {} public void Clear() {} }
/// <summary>
/// StringId stays -1 whatever number Initiate was given, so it can't be used to find out which text
/// is open.
/// </summary>
public class GUIBattleGeneralDialog : SceneComponent { public int StringId => -1; public SceneObject GameObjectCache => SceneObject; public void Initiate(int personId, int stringId) {} }
/// <summary>
/// The first Show takes text numbers, the second finished strings and a further flag for closing
/// others. SaveDataShow stores nothing and TrySavedShow gives false, so a caller that asks for a
/// saved dialog must go on as if there were none.
/// </summary>
public class GUIBattlePopupDialog : SceneComponent { public void Show(int headerId, int stringId, bool withTimer) {} public void Show(string header, string text, bool withTimer, bool closeOthers) {} public void SaveDataShow(int headerId, int stringId) {} public bool TrySavedShow() => false; }
/// <summary>
/// Each property reads and writes the template field directly. A value set from code therefore
/// replaces the one that was there, and both numbers are 0 if neither the template nor code has set
/// them.
/// </summary>
public class GUIBattleHintWindowDisplayer : SceneComponent { [FromTemplate] private int m_headerStringId; [FromTemplate] private int m_textStringId; public int HeaderStringId { get => m_headerStringId; set => m_headerStringId = value; } public int TextStringId { get => m_textStringId; set => m_textStringId = value; } }
public class GUIBattleActionShowObjectives : SceneComponent { }
public enum MissionObjectiveType { Primary, Secondary, Quick }
/// <summary>
/// InProgress is the zero value, so a status that nobody has set reads as in progress, not as
/// completed or failed.
/// </summary>
public enum MissionObjectiveStatus { InProgress, Completed, Failed }
/// <summary>
/// An objective is addressed by the id given at its creation, and a change of status passes that id
/// again. IsOnScreen remains false after both calls.
/// </summary>
public class GUIBattleFixedObjectivesPanel : SceneComponent { public bool IsOnScreen => false; public void CreateObjective(int id, int stringId, MissionObjectiveType type) {} public void ChangeObjectiveStatus(int id, MissionObjectiveStatus status) {} }
public class GUIBattleShortObjectivesPanel : SceneComponent { public void SetQuickObjective(int stringId) {} public void CompleteQuickObjective() {} }
/// <summary>
/// Numbering starts at 1, so Lose is 2 and Win is 3. The value 0, which an unset field would hold,
/// is none of the three colours, and a switch over them needs a default branch.
/// </summary>
public enum TimerColors { Deploy = 1, Lose, Win }
public class GUIBattleTopPanelTable : SceneComponent { public void Reposition() {} }
/// <summary>
/// The end is given as a tick, not as a length of time. IsShowing stays false even after
/// StartShowing, so it can't serve to guard against a second start.
/// </summary>
public class GUIInfoTimer : SceneComponent { public bool IsShowing => false; public void StartShowing(int finishTick, string text, TimerColors color) {} public void StopShowing() {} }
public class GUIBattleTimeWarning : SceneComponent { public void Show(int yourActivity, int enemyActivity, int time, string yourLabel, string enemyLabel) {} }
public class GUIBattleDetailButton : SceneComponent { }
public class GUIBattleDetailWindow : SceneComponent { public void UpdateAliveState(int sideId) {} public void UpdateInputClose() {} public void UpdateMicClose(int sideId) {} public void Hide() {} }
public class GUIBattleSettingsWindow : SceneComponent { public bool IsOnScreen => false; public void Show() {} public void Hide() {} }
public class GUIUnitTipsWindow : SceneComponent { public void Show(UnitType type) {} public void Show(BuildingType type) {} public void Close() {} }
/// <summary>
/// The bodies are empty and return void: a call shows no line, plays no sound and doesn't tell the
/// caller whether the event was announced. The arguments are still evaluated before the call, and a
/// failing expression among them throws as usual.
/// </summary>
public static class BattleUIEventHelper {
public static void InsufficientResources() {}
public static void CannotBuild() {}
public static void InsufficientEnergy() {}
public static void UnitLimitReached() {}
public static void BuildingIsOutOfConstructionArea() {}
public static void BuildingCanNotBeBuiltHere() {}
public static void ReachedMaximumNumberBuildings() {}
public static void FlagIsCaptured() {}
public static void FlagIsLost() {}
public static void PlayerControlsFlags() {}
public static void EnemyControlsFlags() {}
public static void OurHiddenUnitDetected() {}
public static void OurBaseIsUnderAttack() {}
public static void AlliedUnitIsUnderAttack() {}
public static void AlliedBaseIsUnderAttack() {}
public static void OurUnitExplodedOnMine() {}
public static void SpaceSystemIsReadyForStrike() {}
public static void NuclearMissileIsReadyForLaunch() {}
public static void SpaceStrikeIsDetected() {}
public static void NuclearLaunchIsDetected() {}
public static void SpaceStrikeIsRejected() {}
public static void NuclearLaunchIsRejected() {}
public static void DeployBegin() {}
public static void PlaceBuilding() {}
public static void BoostAdded() {}
public static void BoostApply() {}
public static void BoostReject() {}
public static void TroopActivated() {}
public static void TroopArrived() {}
public static void ThereIsAllyUnit() {}
public static void ThereIsAllyBuilding() {}
public static void BuildingContributionRequires(BuildingLevelType level) {} public static void OurBuildingIsDestroyed(ClientBuilding building) {} public static void BuildingComplete(ClientBuilding building) {} public static void BuildingUpgradeComplete(ClientBuilding building) {}
public static void YouNeedMoreCPToProduce(int unitNameId) {} public static void ResourceContainerIsDetected(ClientBonusBox container) {} public static void BoxTakeableDisable(ClientEventObjectType type, bool isWater, bool isPlaySound) {} public static void ResourceReceived(int resources) {}
public static void EnemyDetected(IClientEntity entity) {} public static void EnemyHiddenDetected(IClientEntity entity) {} public static void OurUnitIsUnderAttack(ClientUnit unit) {} public static void MineDetected(ClientMine mine) {}
public static void ShowInfoMessage(int stringId, InfoFeedIconNames icon, InfoFeedIconColors color, GUIInfoFeedOptions options) {} public static void BonusChestTaked(string name, int amount) {} public static void CreateFinalAnimation(bool isWin) {}
}
}
namespace com.stonecrow.vyr.scenes.battle.gui.progressBar
{
/// <summary>
/// One bar for two sides, so each update carries position and velocity for both, in the same order
/// as the sides were given to Show. Swapping them in one call would credit one side with the
/// other's progress.
/// </summary>
public class GUIBattleProgressBarFlagsReconstructor : SceneComponent { public void Show(int amount, ClientBattleSide side1, ClientBattleSide side2) {} public void UpdateBar(int position1, int position2, int velocity1, int velocity2) {} public void Hide() {} public void FlagCapture(ClientFlag flag) {} }
/// <summary>
/// Here each side is shown, moved and hidden on its own, by passing the side again. Hiding one says
/// nothing about the other, so a battle of two sides needs two calls.
/// </summary>
public class GUIBattleProgressBarSideReconstructor : SceneComponent { public void Show(ClientBattleSide side, int amount, int header, int hint, bool showValue, bool valueHint) {} public void UpdateBar(ClientBattleSide side, int position) {} public void Hide(ClientBattleSide side) {} }
}
namespace com.stonecrow.vyr.scenes.battle.gui.replay
{
public class GUIBattleReplayControler : SceneComponent { public void Initiate() {} public void SetSpeed(float speed) {} public void Pause() {} public void Resume() {} public void ShowAndExpand() {} public void HideAndTurn() {} }
public class GUIBattleOBControler : SceneComponent { public void Initiate() {} public void ShowAndExpand() {} public void HideAndTurn() {} public void RefreshBoosts(int sideId) {} }
}
namespace VYR_Assets.Scenes.Battle.Scripts.GUI.WeakTutorial
{
public class GUIBattleWeakTutorialController : SceneComponent { }
public static class GUIBattleWeakTutorialTips { public static void ShowTips() {} }
}
namespace com.stonecrow.vyr.scenes.battle.gui.tutorial
{
/// <summary>
/// Names starts as an empty array, so it can be walked without a null check. Getter and setter pass
/// the array itself, not a copy: changing an element outside changes it here as well. Anchor is the
/// component's own SceneObject, while reading BoundWidget throws.
/// </summary>
public class GUIBattleTutorialWidget : SceneComponent { [FromTemplate] private string[] m_names = []; public string[] Names { get => m_names; set => m_names = value; } public UIWidget BoundWidget => throw Unbuilt.Yet; public float DarkeningDelay => 0; public SceneObject Anchor => SceneObject; }
/// <summary>
/// ActiveQuest and DarkenPanel are null and must be checked before use. IsQuestRecording is false,
/// and RecordCommand drops the command it is given, so nothing can be played back from here later.
/// </summary>
public class GUIBattleTutorialController : SceneComponent { public bool IsQuestRecording => false; public GUIBattleTutorialQuest? ActiveQuest => null; public GUIDarkenPanel? DarkenPanel => null; public void RecordCommand(GUIBattleTutorialQuestItemCommand command) {} public void TutorialFinished(int tutorialId) {} public void DeactivateActiveQuest() {} }
public class GUIBattleTutorialQuest { public int QuestId => 0; }
/// <summary>
/// Has no members: a command can be told from another only by its runtime type. The derived
/// constructors accept their data without storing it, so the data can't be read back from the
/// finished object.
/// </summary>
public abstract class GUIBattleTutorialQuestItemCommand { }
public class GUIBattleTutorialQuestItemCommandBuildingSetRestrict : GUIBattleTutorialQuestItemCommand { public GUIBattleTutorialQuestItemCommandBuildingSetRestrict(Recti rect) {} }
public class GUIBattleTutorialQuestItemCommandCameraSet : GUIBattleTutorialQuestItemCommand { public GUIBattleTutorialQuestItemCommandCameraSet(Vector3 position, float rotationY, float distance, int duration, bool isShortestRotation) {} }
/// <summary>
/// Takes no arguments, like the forced-move command below: the type alone is the whole message.
/// </summary>
public class GUIBattleTutorialQuestItemCommandCameraTranslateDisable : GUIBattleTutorialQuestItemCommand { }
public class GUIBattleTutorialQuestItemCommandUnitForcedMoveDisable : GUIBattleTutorialQuestItemCommand { }
public class GUIBattleTutorialQuestItemCommandMarkBuilding : GUIBattleTutorialQuestItemCommand { public GUIBattleTutorialQuestItemCommandMarkBuilding(int buildingId, BuildingMarkCreator markCreator) {} }
public class GUIBattleTutorialQuestItemCommandMarkUnit : GUIBattleTutorialQuestItemCommand { public GUIBattleTutorialQuestItemCommandMarkUnit(int unitId, UnitMarkCreator markCreator) {} }
public class GUIBattleTutorialQuestItemCommandMarkGround : GUIBattleTutorialQuestItemCommand { public GUIBattleTutorialQuestItemCommandMarkGround(GroundMarkCreator markCreator) {} }
/// <summary>
/// SendEvent is static, so a step can be reported without creating a command. The constructor
/// doesn't call it; making the command sends nothing.
/// </summary>
public class GUIBattleTutorialQuestItemCommandSendAnalyticStep : GUIBattleTutorialQuestItemCommand { public GUIBattleTutorialQuestItemCommandSendAnalyticStep(int stepId) {} public static void SendEvent(int stepId) {} }
}
namespace com.stonecrow.vyr.sounds
{
public static class AudioUtils { public static void InitializeAdditionalAudioController() {} }
public class AudioBattleVoicesPlayer : SceneComponent {
/// <summary>
/// The shooter may be null, so damage or destruction without a known shooter can be passed on as it
/// is. All these methods return void despite their Try names, and a caller can't learn whether a
/// voice was heard.
/// </summary>
public void TryPlayUnderDamageVoice(ClientUnit unit, IShooter? shooter, ClientDamageType damageType) {} public void TryPlayEnemyDestroyedVoice(IClientEntityOwnable destroyed, IShooter? shooter) {} public void TryPlayEnemySpottedVoice(IClientEntity entity) {} public void TryPlayMineSpottedVoice(ClientMine mine) {} public void TryPlayContainerDetectedVoice(ClientBonusBox box) {} public void TryPlayFlagCapturedVoice(ClientFlag flag) {} public void TryPlayBomberAfterBombingVoice(Vector3 position) {} public void TryPlayMoveVoiceToSelectedUnits(Vector3 target) {} public void TryPlayAttackVoiceToSelectedUnits(Vector3 target) {}
public void TryPlayUnderAttackVoice(ClientUnit unit) {}
public void TryPlayExplodedOnMineVoice(ClientUnit unit) {}
public void TryPlayFogDetectedVoice(ClientUnit unit) {}
public void TryPlayShieldDetectedVoice(ClientUnit unit) {}
public void TryPlayUnitOutOfFuelVoice(ClientUnit unit) {}
public void TryPlayAviaHitVoice(ClientUnit unit) {}
/// <summary>
/// From here on, methods whose names end in ToSelectedUnits take no unit. The caller can't narrow
/// the choice and should call them while the selection it means is still in place.
/// </summary>
public void TryPlayAircraftRebaseVoiceToSelectedUnits() {}
public void TryPlayStopVoiceToSelectedUnits() {}
public void TryPlaySelectVoiceToSelectedUnits() {}
public void TryPlayPatrolVoiceToSelectedUnits() {}
public void TryPlayHoldPositionVoiceToSelectedUnits() {}
public void TryPlayBombardVoiceToSelectedUnits() {}
public void TryPlayAttackAreaVoiceToSelectedUnits() {}
public void TryPlaySiegeModeVoiceToSelectedUnits() {}
public void TryPlayActivateShieldVoiceToSelectedUnits() {}
public void TryPlayScanningMinesVoiceToSelectedUnits() {}
public void TryPlayActivateFogVoiceToSelectedUnits() {}
public void TryPlayDeployingMinesVoiceToSelectedUnits() {}
} }
namespace com.stonecrow.vyr.gui
{
public class GUILoadingPVPCommon : SceneComponent { public void ShowWithInfo(ClientBattleDescription description, LoadingWindowBattleBuilderInfo info) {} public void UpdateProgress() {} }
}
namespace com.stonecrow.vyr.scenes.main.gui.setting
{
public class GUIMainSettingsHelpPanel : SceneComponent { public void Show(GUIMainSettingsSetupHelpMeta meta) {} public void Hide() {} }
/// <summary>
/// Has no members and fixes no common Show or Hide. The sound and operation panels below derive
/// from SceneComponent instead, so they can't be passed where this type is asked for.
/// </summary>
public abstract class GUIAbstractSettingsCentralPanel : SceneComponent { }
public class GUIMainSettingsSounds : SceneComponent { }
public class GUIMainSettingsOperations : SceneComponent { }
}
