/*
 * Folds a cell's terrain, fog, camera visibility and occupants into one int of bits, so that a
 * single CheckByMask call decides whether the cell suits a purpose. The constructor sets the
 * terrain bits and starts the cell dark and outside the camera. Afterwards the enter, leave and
 * setter methods change the bits through Set, in step with Building, VisAndInvisUnits and
 * FoggyState. The composite masks list what a cell must not have, so adding a bit to one makes its
 * test stricter. A change of fog or camera visibility also resets FoggyIndice.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>Seen now, explored, never explored.</summary>
public enum BattleCellFoggyState : byte { Clear, Fogged, Dark }

/// <summary>What the player knows of one cell, as bits that <see cref="CheckByMask"/> tests all at once.</summary>
public sealed class ClientBattleCell
{
    public const ushort BarrierMask = 1, LandMask = 2, ForestMask = 4, ShoreMask = 8, WaterMask = 16, FogMask = 32, DarkMask = 64;
    public const ushort BuildingMask = 256, BuildingBandMask = 512, BuildingBarrierMask = 1024;
    public const ushort VisAndInvisUnitMask = 2048, VisAndInvisEnemyUnitMask = 4096, CameraInvisibleMask = 8192;

    public const ushort InvisibleCellMask = FogMask | DarkMask;
    public const ushort FullInvisibleCellMask = InvisibleCellMask | CameraInvisibleMask;

    public const ushort LandBuildingBandCellMask = BuildingMask | CameraInvisibleMask;
    /// <summary>
    /// A forest cell carries LandMask too, yet fails here because Blocked holds ForestMask. Fogged
    /// cells can pass, since Blocked has DarkMask but not FogMask.
    /// </summary>
    public const ushort LandBuildingExitCellMask = Blocked | WaterMask;
    public const ushort LandEmptyCellMask = LandBuildingExitCellMask | BuildingBarrierMask;
    public const ushort LandBuildingFreeCellMask = LandEmptyCellMask | VisAndInvisEnemyUnitMask;
    public const ushort MineLandCellMask = LandBuildingExitCellMask;

    public const ushort WaterBuildingBandCellMask = LandBuildingBandCellMask;
    public const ushort WaterBuildingExitCellMask = Blocked | LandMask;
    public const ushort WaterEmptyCellMask = WaterBuildingExitCellMask | BuildingBarrierMask;
    public const ushort WaterBuildingFreeCellMask = WaterEmptyCellMask | VisAndInvisEnemyUnitMask;
    public const ushort MineWaterCellMask = WaterBuildingExitCellMask;

    public const int StaleFoggyIndice = -1;

    private const ushort Blocked = BarrierMask | ForestMask | ShoreMask | DarkMask | BuildingMask | CameraInvisibleMask;

    private int m_passMask;
    private byte m_buildingBandCount;

    public ClientBattleCell(BattleCell cell, ClientBattleSurfaceRaycaster surfaceRaycaster)
    {
        // The invisible bits must agree with FoggyState, which starts as Dark, because
        // SetFoggyState returns early when the state is unchanged. Forest where building is not
        // allowed gives 8288 + 1024 + 6 = 9318.
        m_passMask = FullInvisibleCellMask | (cell.Build ? 0 : BuildingBarrierMask) | cell.Pass switch
        {
            BattleCell.PASS_GROUND => LandMask,
            BattleCell.PASS_SHORE => ShoreMask,
            BattleCell.PASS_WATER => WaterMask,
            BattleCell.PASS_CLOSED => BarrierMask,
            BattleCell.PASS_FOREST => LandMask | ForestMask,
            _ => 0,
        };
        (Level, SurfaceRaycaster) = (cell.Level, surfaceRaycaster);
    }

    public sbyte Level { get; }

    public ClientBattleSurfaceRaycaster SurfaceRaycaster { get; }

    public BattleCellFoggyState FoggyState { get; private set; } = BattleCellFoggyState.Dark;

    /// <summary>The tiles with which the fog covers the cell, kept for whoever draws it.</summary>
    public int FoggyIndice { get; set; } = StaleFoggyIndice;

    public ClientBuilding? Building { get; private set; }

    /// <summary>All but aircraft, whether the player sees them or not; never empty.</summary>
    public List<ClientUnit>? VisAndInvisUnits { get; private set; }

    public List<ExplosionPrefabSettings>? ExplosionEffects { get; set; }

    public List<ExplosionPrefabSettings>? FunnelEffects { get; set; }

    public bool IsCameraVisible
    {
        get => CheckByMask(CameraInvisibleMask);
        set
        {
            if (value == IsCameraVisible)
                return;
            Set(CameraInvisibleMask, !value);
            FoggyIndice = StaleFoggyIndice;
            // Units already standing here learn of the change; with no list the comparison with
            // null is false and the loop is skipped.
            for (var i = 0; i < VisAndInvisUnits?.Count; i++)
                TellCameraVisibility(VisAndInvisUnits[i]);
        }
    }

    /// <summary>True when the cell has none of the bits.</summary>
    public bool CheckByMask(int mask) => (m_passMask & mask) == 0;

    public void AddBarrier() => Set(BarrierMask, true);

    /// <summary>True when that is a change.</summary>
    public bool SetFoggyState(BattleCellFoggyState state)
    {
        // This comes before the comparison, so under global visibility a cell that is already
        // clear reports no change whatever state was asked for.
        if (ClientBattleContext.GlobalVisible)
            state = BattleCellFoggyState.Clear;
        if (state == FoggyState)
            return false;
        FoggyState = state;
        // Dark sets both bits, Fogged only this one, and Clear neither.
        Set(FogMask, state != BattleCellFoggyState.Clear);
        Set(DarkMask, state == BattleCellFoggyState.Dark);
        FoggyIndice = StaleFoggyIndice;
        return true;
    }

    public void UnitEnter(ClientUnit unit)
    {
        if (ClientUnitHelper.IsAircraft(unit))
            return;
        // The list is borrowed from a pool at the first unit and handed back by UnitLeave with the
        // last, which is why null stands for no units.
        VisAndInvisUnits ??= ClientBattleContext.Pools.ListUnitPool.Pop();
        if (!VisAndInvisUnits.Contains(unit))
            VisAndInvisUnits.Add(unit);
        Set(BattleEntityUtils.IsAllyEntity(unit) ? VisAndInvisUnitMask : VisAndInvisUnitMask | VisAndInvisEnemyUnitMask, true);
        TellCameraVisibility(unit);
    }

    public void UnitLeave(ClientUnit unit)
    {
        if (VisAndInvisUnits?.Remove(unit) != true)
            return;
        // Looked up afresh, because another enemy may still stand here after this one has gone.
        Set(VisAndInvisEnemyUnitMask, VisAndInvisUnits.Exists(static other => !BattleEntityUtils.IsAllyEntity(other)));
        if (VisAndInvisUnits.Count > 0)
            return;
        Set(VisAndInvisUnitMask, false);
        // The list is empty by now, and the reference has to be dropped with it, or this cell
        // would go on writing to a list that the pool may lend to another.
        ClientBattleContext.Pools.ListUnitPool.Push(VisAndInvisUnits);
        VisAndInvisUnits = null;
    }

    /// <summary>Craters under the building go.</summary>
    public void BuildingEnter(ClientBuilding building)
    {
        Building = building;
        Set(BuildingMask, true);
        // Counting down keeps the index valid even if a destroyed effect takes itself out of the
        // list.
        for (var i = (FunnelEffects?.Count ?? 0) - 1; i >= 0; i--)
            FunnelEffects![i].FlashDestroy();
    }

    public void BuildingLeave(ClientBuilding building)
    {
        // Only the building registered here can clear the cell, so a late leave by a former one
        // does not evict its successor.
        if (!ReferenceEquals(Building, building))
            return;
        Building = null;
        Set(BuildingMask, false);
    }

    /// <summary>
    /// Bands of several buildings may overlap, hence a count: after two enters and one leave it is
    /// 1 and the bit stays. Enters and leaves must pair up, as the byte would wrap below 0.
    /// </summary>
    public void BuildingBandEnter(ClientBuilding building) => Set(BuildingBandMask, ++m_buildingBandCount > 0);

    public void BuildingBandLeave(ClientBuilding building) => Set(BuildingBandMask, --m_buildingBandCount > 0);

    private void TellCameraVisibility(ClientUnit unit)
    {
        if (unit.IsVisibleForUser)
            unit.SetCameraVisible(IsCameraVisible);
    }

    private void Set(int mask, bool on) => m_passMask = on ? m_passMask | mask : m_passMask & ~mask;
}
