/*
 * Matches waiting units to cells chosen by the player. The list is filled from the selection on
 * construction and only shrinks: Update drops units that can no longer take positions, and
 * SendNearestUnitToCell drops the one it sends. Both go through Drop, which reports the new count.
 * Update also works out CellsMask, so it has to run regularly for the mask to be current.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui.unitspec;

/// <summary>The selected units that still wait for a position, and the choice of one of them for a cell.</summary>
public class UnitTakePositionsManager
{
    private const int Land = ClientBattleCell.LandMask, Forest = ClientBattleCell.ForestMask,
        Shore = ClientBattleCell.ShoreMask, Water = ClientBattleCell.WaterMask;
    private const int RefusedByAll = ClientBattleCell.DarkMask | ClientBattleCell.BuildingMask | ClientBattleCell.CameraInvisibleMask;

    /// <summary>
    /// Taken once; units selected later do not join.
    /// </summary>
    private readonly List<ClientUnit> m_aliveNotSendedUnits = [.. Selection.SelectedUnits.Where(IsUnitAliveAndCanTakePositions)];

    public event Action<int>? OnUnitsCountUpdate;

    public int NotSendedUnitsCount => m_aliveNotSendedUnits.Count;

    /// <summary>The bits of cells that every waiting unit refuses.</summary>
    public int CellsMask { get; private set; }

    public void Update()
    {
        // Removes one lost unit per call. Others lost at the same time stay listed until later
        // calls, which is why the loop below and the sending check again.
        var lost = m_aliveNotSendedUnits.Find(static unit => !IsUnitAliveAndCanTakePositions(unit));
        if (lost != null)
            Drop(lost);
        // Starts with all 15 low bits set and keeps those shared by the waiting units. Infantry
        // outside the resistance and a plain ship leave Forest and Shore, plus RefusedByAll. An
        // empty list leaves short.MaxValue.
        CellsMask = short.MaxValue;
        foreach (var unit in m_aliveNotSendedUnits)
            CellsMask &= IsUnitAliveAndCanTakePositions(unit) ? GetUnitOccupancyMask(unit) : CellsMask;
    }

    /// <summary>Gives the unit that was sent; none if no waiting one can stand there.</summary>
    public ClientUnit? SendNearestUnitToCell(Point2i target)
    {
        if (!Map.TryGetCell(target, out var cell))
            return null;
        // Squared distance ranks units as distance would, without a root. MinBy gives null when no
        // unit passes the filter.
        var nearest = m_aliveNotSendedUnits.Where(unit => IsUnitAliveAndCanTakePositions(unit) && cell.CheckByMask(GetUnitOccupancyMask(unit)))
            .MinBy(unit => Point2i.DistanceSqr(unit.Cell, target));
        if (nearest == null)
            return null;
        AICommandHelper.SendUnitsMove([nearest], target, UnitMoveStyle.Forced, UnitSpeedMoveStyle.DifferentSpeed, UnitReachStyle.ToSiegeMode);
        Drop(nearest);
        return nearest;
    }

    private static bool IsUnitAliveAndCanTakePositions(ClientUnit unit) => unit.Offers(ClientUnitStateSpecType.TakePositions);

    /// <summary>
    /// RefusedByAll is added to every arm, even the helicopter's 0. Order matters: the resistance
    /// infantry arm must precede the general one, or those units would lose the forest.
    /// </summary>
    private static int GetUnitOccupancyMask(ClientUnit unit) => RefusedByAll | (unit.Prototype.Category, unit.Prototype.Type) switch
    {
        (UnitType.UNIT_CATEGORY_INFANTRY, _) when unit.Side.Fraction.Id == Fraction.RESISTANCE_ID => Shore | Water,
        (UnitType.UNIT_CATEGORY_INFANTRY or UnitType.UNIT_CATEGORY_VEHICLE, _) => Forest | Shore | Water,
        (UnitType.UNIT_CATEGORY_AIRCRAFT, UnitType.UNIT_TYPE_HELICOPTER) => 0,
        (UnitType.UNIT_CATEGORY_SHIP, UnitType.UNIT_TYPE_AMPHIBIAN) => Forest,
        (UnitType.UNIT_CATEGORY_SHIP, _) => Land | Forest | Shore,
        _ => Land | Forest | Shore | Water,
    };

    private void Drop(ClientUnit unit)
    {
        m_aliveNotSendedUnits.Remove(unit);
        OnUnitsCountUpdate?.Invoke(NotSendedUnitsCount);
    }
}
