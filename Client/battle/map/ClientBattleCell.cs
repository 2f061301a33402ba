namespace com.stonecrow.vyr.scenes.battle.entities;

public enum BattleCellFoggyState : byte { Clear, Fogged, Dark }

public sealed class ClientBattleCell
{
    public const ushort BarrierMask = 1, LandMask = 2, ForestMask = 4, ShoreMask = 8, WaterMask = 16, FogMask = 32, DarkMask = 64, BuildingMask = 256, BuildingBandMask = 512, BuildingBarrierMask = 1024, VisAndInvisUnitMask = 2048, VisAndInvisEnemyUnitMask = 4096, CameraInvisibleMask = 8192, InvisibleCellMask = 96, FullInvisibleCellMask = 8288, LandBuildingFreeCellMask = 13661, LandBuildingExitCellMask = 8541, LandBuildingBandCellMask = 8448, LandEmptyCellMask = 9565, WaterBuildingFreeCellMask = 13647, WaterBuildingExitCellMask = 8527, WaterBuildingBandCellMask = 8448, WaterEmptyCellMask = 9551, MineLandCellMask = 8541, MineWaterCellMask = 8527;
    public BattleCellFoggyState FoggyState => throw Unbuilt.Yet;
    public bool IsCameraVisible { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public ClientBuilding? Building => throw Unbuilt.Yet;
    public List<ClientUnit>? VisAndInvisUnits => throw Unbuilt.Yet;
    public sbyte Level => throw Unbuilt.Yet;
    public ClientBattleSurfaceRaycaster SurfaceRaycaster => throw Unbuilt.Yet;
    public List<ExplosionPrefabSettings>? ExplosionEffects { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public List<ExplosionPrefabSettings>? FunnelEffects { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public bool SetFoggyState(BattleCellFoggyState state) => throw Unbuilt.Yet;
    public void UnitEnter(ClientUnit unit) => throw Unbuilt.Yet;
    public void UnitLeave(ClientUnit unit) => throw Unbuilt.Yet;
    public void AddBarrier() => throw Unbuilt.Yet;
    public bool CheckByMask(int mask) => throw Unbuilt.Yet;
}
