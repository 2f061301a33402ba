using com.stonecrow.vyr.entities.gai.gaicomm;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Brings new units to a side, at one of the zones that the mission has set for it.</summary>
public partial class AICommSquad : AIComm
{
    private const short PauseBetweenPlanes = 5;

    public override int Type => 5504;

    public sbyte Area { get; set; }
    public GAIUnitSet[] Units { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        SquadZone zone = findZone(battle, side);
        if (zone == null)
        {
            return ERROR_SQUAD_AREA_INVALID;
        }

        List<GAIUnitSet> sets = findSets(battle, side);
        if (isWithinMap(battle, zone))
        {
            createUnits(battle, side, zone, sets);
        }
        else if (sets.Count > 0)
        {
            var drop = new TroopCute
            {
                X = zone.X,
                Y = zone.Y,
                W = zone.W,
                H = zone.H,
                Dx = zone.Dx,
                Dy = zone.Dy,
                Orient = zone.Orient,
                Innerdelay = Area == SquadZone.SQUAD_TYPE_AIR ? PauseBetweenPlanes : (short)0,
            };
            SideAct.beginDrop(battle, side, drop, sets);
        }

        return SUCCESS;
    }

    private static void createUnits(Battle battle, BattleSide side, SquadZone zone, List<GAIUnitSet> sets)
    {
        foreach (GAIUnitSet set in sets)
        {
            UnitType type = BattleAct.getEntity(battle, side.UnTypes, set.Type, side);
            for (int i = 0; i < set.Count; i++)
            {
                UnitAct.createUnit(battle, null, side, type, zone.X, zone.Y, true, 0, false, -1, null);
            }
        }
    }

    /// <summary>Whether units can appear in the zone; at the edge they come in from outside.</summary>
    private static bool isWithinMap(Battle battle, SquadZone zone) =>
        zone.X >= 1 && zone.Y >= 1 && zone.X < battle.Map.MapW - 1 && zone.Y < battle.Map.MapH - 1;

    /// <summary>Planes without a zone come over land from the edge of the map, or else over water.</summary>
    private SquadZone findZone(Battle battle, BattleSide side)
    {
        if (Area is < 0 or >= SquadZone.SQUAD_TYPE_COUNT)
        {
            return null;
        }

        SquadZone zone = side.Zones[Area];
        if (zone != null || Area != SquadZone.SQUAD_TYPE_AIR)
        {
            return zone;
        }

        SquadZone land = side.Zones[SquadZone.SQUAD_TYPE_LAND];
        return land != null && !isWithinMap(battle, land) ? land : side.Zones[SquadZone.SQUAD_TYPE_WATER];
    }

    /// <summary>The sets of units that the side knows, no more in all than it could ever have.</summary>
    private List<GAIUnitSet> findSets(Battle battle, BattleSide side)
    {
        var sets = new List<GAIUnitSet>();
        int room = BattleSide.UNIT_MAX;
        foreach (GAIUnitSet set in Units ?? [])
        {
            int count = Math.Min(set?.Count ?? 0, room);
            if (count > 0 && BattleAct.getEntityOrNull(battle, side.UnTypes, set.Type, side) != null)
            {
                sets.Add(new GAIUnitSet { Type = set.Type, Count = count });
                room -= count;
            }
        }

        return sets;
    }
}
