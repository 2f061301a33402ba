namespace com.stonecrow.vyr.scenes.battle.gui;

public abstract class GUIBattleLayoutAbstractUnitTargeting : GUIBattleAbstractLayout
{
    public IReadOnlyList<ClientUnit> ObservableUnits => throw Unbuilt.Yet;
    public int ObservableUnitsVersion => throw Unbuilt.Yet;
}

public class GUIBattleLayoutDefault : GUIBattleAbstractLayout;
public class GUIBattleLayoutReplayDefault : GUIBattleAbstractLayout;
public class GUIBattleLayoutSelectionUnits : GUIBattleAbstractLayout;
public class GUIBattleLayoutSelectionBuilding : GUIBattleAbstractLayout;
public class GUIBattleLayoutBuildingSet : GUIBattleAbstractLayout;
public class GUIBattleLayoutBuildingRallyPointSet : GUIBattleAbstractLayout;
public class GUIBattleLayoutQuickSpawnRallyPointSet : GUIBattleAbstractLayout;
public class GUIBattleLayoutBuildingRemove : GUIBattleAbstractLayout;
public class GUIBattleLayoutUnitPatrolTargeting : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitBomberTargeting : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitBombardTargeting : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitAircraftsRebase : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitPsionicTargeting : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitMining : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitDemining : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitLoading : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitTakePositions : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutUnitSameSpeed : GUIBattleLayoutAbstractUnitTargeting;
public class GUIBattleLayoutBuildingList : GUIBattleAbstractLayout;
public class GUIBattleLayoutSpawningList : GUIBattleAbstractLayout
{
    public bool SpawnListActive => throw Unbuilt.Yet;
}

public class GUIBattleLayoutBoostList : GUIBattleAbstractLayout;
public class GUIBattleLayoutSelectRectangle : GUIBattleAbstractLayout;
public class GUIBattleLayoutSelectPolygon : GUIBattleAbstractLayout;
public class GUIBattleLayoutSuperWeaponTargeting : GUIBattleAbstractLayout;
public class GUIBattleLayoutCameraPositioning : GUIBattleAbstractLayout
{
    public void ScrollTo(Vector3 position, float rotationY, float distance, int duration, bool isShortestRotation) => throw Unbuilt.Yet;
}

public class GUIBattleLayoutGeneralDialog : GUIBattleAbstractLayout
{
    public void ShowDialog(int personId, int stringId) => throw Unbuilt.Yet;
    public void CloseDialogIfActive() => throw Unbuilt.Yet;
}

public class GUIBattleLayoutChatMarkerSet : GUIBattleAbstractLayout;
