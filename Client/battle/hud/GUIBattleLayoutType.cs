namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Mission scripts name by these numbers the layout in which a step of a tutorial applies.</summary>
public enum GUIBattleLayoutType
{
    Any = -1,
    Default = 0,
    CameraPositioning = 1,
    GeneralDialog = 2,
    BuildingList = 3,
    BoostList = 4,
    SuperWeaponTargeting = 5,
    ChatMarkerSet = 6,
    SelectionUnits = 30,
    SelectionBuilding = 31,
    SelectRectangle = 32,
    SelectPolygon = 33,
    UnitPatrolTargeting = 40,
    UnitBomberTargeting = 41,
    UnitBombardTargeting = 42,
    UnitAircraftsRebase = 43,
    UnitPsionicTargeting = 44,
    UnitMining = 45,
    UnitDemining = 46,
    UnitSameSpeed = 47,
    UnitTakePositions = 48,
    UnitLoading = 49,
    BuildingSet = 60,
    BuildingRallyPointSet = 61,
    BuildingRemove = 62,
    SpawningList = 80,
}

[Flags]
public enum GUIBattleLayoutStyles : byte
{
    None = 0,

    /// <summary>When the selection changes, the layout that fits it takes over.</summary>
    DeactivateAtSelectionChanges = 1,

    /// <summary>The adding mode of the selection lasts through this layout.</summary>
    SupportSelectionModeAdd = 2,
}

public enum SelectRectangleActivationWay { Other, LongTap, TapDrag, Button }

/// <summary>A layout in which the minimap may move the camera and leave a building selected.</summary>
public interface IGUIBattleLayoutCameraUsable
{
    bool IsCameraTranslateAllowed { get; }
}
