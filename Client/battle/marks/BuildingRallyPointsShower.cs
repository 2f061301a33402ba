namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

public sealed class BuildingRallyPointsShower
{
    public BuildingRallyPointsShower(SceneComponent guiLayout, ClientBuilding? observableBuilding) => throw Unbuilt.Yet;
    public List<ClientBuilding>? BarrackBuildings => throw Unbuilt.Yet;
    public void RallyPointShow(int category = 0) => throw Unbuilt.Yet;
    public void RallyPointHide(bool hideAll) => throw Unbuilt.Yet;
    public static bool IsRallyPointAllowed(ClientBuilding building) => throw Unbuilt.Yet;
    public static bool IsRallyPointAllowedForInfantry(ClientBuilding building) => throw Unbuilt.Yet;
    public static bool IsRallyPointAllowedForVehicles(ClientBuilding building) => throw Unbuilt.Yet;
    public static bool IsRallyPointAllowedForGround(ClientBuilding building) => throw Unbuilt.Yet;
    public static bool IsRallyPointAllowedForNavy(ClientBuilding building) => throw Unbuilt.Yet;
}
