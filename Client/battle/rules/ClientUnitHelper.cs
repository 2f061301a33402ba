namespace com.stonecrow.vyr.scenes.battle;

public static class ClientUnitHelper
{
    public static bool IsWater(UnitType type) => throw Unbuilt.Yet;
    public static bool IsSubmarine(UnitType type) => throw Unbuilt.Yet;
    public static bool IsAircraft(ClientUnit unit) => throw Unbuilt.Yet;
    public static bool IsHelicopter(ClientUnit unit) => throw Unbuilt.Yet;
    public static bool IsTransporter(ClientUnit unit) => throw Unbuilt.Yet;
    public static bool IsTerrainFollowing(UnitType type, UnitStateType state) => throw Unbuilt.Yet;
    public static bool IsTerrainFollowing(ClientUnit unit) => throw Unbuilt.Yet;
    public static void CalculatePosition(UnitType type, UnitStateType state, ref Vector3 position, ref Vector3 orientation, out bool orientationChanged, out int surfaceLayer) => throw Unbuilt.Yet;
    public static bool IsEnergyBarIndicatorRequired(ClientUnit unit) => throw Unbuilt.Yet;
    public static int GetMinimumRequiredEnergy(ClientUnit unit) => throw Unbuilt.Yet;
    public static bool IsHideIndicatorRequired(ClientUnit unit) => throw Unbuilt.Yet;
    public static WeaponType? GetBombardWeaponType(ClientUnit unit) => throw Unbuilt.Yet;
    public static bool IsUnitBomberCanTargeting(ClientUnit unit) => throw Unbuilt.Yet;
    public static bool IsSelectedGroopCanMoveWithSameSpeed() => throw Unbuilt.Yet;
}
