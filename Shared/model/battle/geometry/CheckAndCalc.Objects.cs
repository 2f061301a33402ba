using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class CheckAndCalc
{
    /// <summary>In cells, to the target of the unit or, without one or below index 0, to its objective.</summary>
    public static int calcObjDistanceSight(Battle battle, Unit un, int unX, int unY, int objIndex)
    {
        Offset cell = objIndex >= 0 && un.Obj != null ? objectCell(un.Obj, unX, unY) : new Offset(un.ObjX, un.ObjY);
        return calcDistanceSight(battle.MiscData, cell.X, cell.Y, unX, unY);
    }

    /// <summary>The squared distance from a cell to the objective of the unit.</summary>
    public static int calcObjDistance(Unit un, int unX, int unY) => calcDistance(un.ObjX, un.ObjY, unX, unY);

    /// <summary>The squared distance from a cell, or its corner, to the target or else the objective of the unit.</summary>
    public static int calcObjDistance(Battle battle, Unit un, int unX, int unY, bool cross)
    {
        int corner = cross ? 50 : 0;
        return un.Obj != null
            ? calcDistOrOrient(battle, 100 * unX + corner, 100 * unY + corner, unX, unY, un.Obj, true)
            : squared(100 * (un.ObjX - unX) - corner, 100 * (un.ObjY - unY) - corner);
    }

    /// <summary>
    /// The squared distance from a point to an object, or the angle towards it. A building counts
    /// by its nearest cell for the distance and by its centre for the angle.
    /// </summary>
    public static int calcDistOrOrient(Battle battle, int x, int y, int xm, int ym, Dynamic obj, bool isDist)
    {
        Offset point;
        if (isDist && obj.DynCategory == DYNAMIC_CATEGORY_BUILDING)
        {
            Offset cell = objectCell(obj, xm, ym);
            point = new Offset(100 * cell.X, 100 * cell.Y);
        }
        else
        {
            point = objectPoint(obj);
        }

        int dx = point.X - x;
        int dy = point.Y - y;
        return isDist ? squared(dx, dy) : calcOrient(battle.MiscData, dx, dy);
    }

    /// <param name="objIndex">0 for the unit's own target, else the number of a weapon.</param>
    public static int calcFireDistance(Battle battle, Unit un, int objIndex) =>
        calcFireDistanceMisc(battle, un, target(un, objIndex));

    /// <param name="objIndex">0 for the unit's own target, else the number of a weapon.</param>
    public static short calcFireOrient(Battle battle, Unit un, int objIndex) =>
        calcFireOrientMisc(battle, un, target(un, objIndex));

    public static int calcFireDistanceMisc(Battle battle, Unit un, Dynamic obj) =>
        calcDistOrOrient(battle, un.XLogic, un.YLogic, un.X, un.Y, obj, true);

    public static short calcFireOrientMisc(Battle battle, Unit un, Dynamic obj) =>
        (short)calcDistOrOrient(battle, un.XLogic, un.YLogic, un.X, un.Y, obj, false);

    public static int calcFireDistanceBu(Battle battle, Building bu, int objIndex) =>
        calcFireBu(battle, bu, objIndex, true);

    public static short calcFireOrientBu(Battle battle, Building bu, int objIndex) =>
        (short)calcFireBu(battle, bu, objIndex, false);

    /// <summary>The layer of an object, by which reach and aim are looked up.</summary>
    public static sbyte getObjOccupation(Battle battle, Dynamic obj)
    {
        switch (obj.DynCategory)
        {
            case DYNAMIC_CATEGORY_UNIT:
                return ((Unit)obj).Occupation;
            case DYNAMIC_CATEGORY_BUILDING:
                return buildingOccupation((Building)obj);
            case DYNAMIC_CATEGORY_EMPTY_TARGET:
                var point = (EmptyTarget)obj;
                return isWater(battle.Map, point.X, point.Y) ? Unit.OCCUPATION_WATER : Unit.OCCUPATION_GROUND;
            default:
                return Unit.OCCUPATION_GROUND;
        }
    }

    private static sbyte buildingOccupation(Building bu) =>
        bu.BuType.Type is BuildingType.BU_TYPE_SHIPYARD or BuildingType.BU_TYPE_NAVAL_TURRET
            ? Unit.OCCUPATION_WATER
            : Unit.OCCUPATION_GROUND;

    private static int calcFireBu(Battle battle, Building bu, int objIndex, bool isDist)
    {
        Offset center = buildingCenter(bu);
        return calcDistOrOrient(
            battle, center.X, center.Y, bu.X + bu.BuType.W / 2, bu.Y + bu.BuType.H / 2, bu.Weapons[objIndex].Obj, isDist);
    }

    private static Dynamic target(Unit un, int objIndex) => objIndex == 0 ? un.Obj : un.Weapons[objIndex - 1].Obj;

    internal static Offset objectPoint(Dynamic obj)
    {
        switch (obj.DynCategory)
        {
            case DYNAMIC_CATEGORY_UNIT:
                var un = (Unit)obj;
                return new Offset(un.XLogic, un.YLogic);
            case DYNAMIC_CATEGORY_BUILDING:
                return buildingCenter((Building)obj);
            case DYNAMIC_CATEGORY_EMPTY_TARGET:
                var point = (EmptyTarget)obj;
                return new Offset(100 * point.X + point.Dx, 100 * point.Y + point.Dy);
            case DYNAMIC_CATEGORY_WALL:
                var wall = (Wall)obj;
                return new Offset(100 * wall.X, 100 * wall.Y);
            default:
                return default;
        }
    }

    /// <summary>The cell of an object; of a building the one nearest to the given cell.</summary>
    internal static Offset objectCell(Dynamic obj, int x, int y)
    {
        switch (obj.DynCategory)
        {
            case DYNAMIC_CATEGORY_UNIT:
                var un = (Unit)obj;
                return new Offset(un.X, un.Y);
            case DYNAMIC_CATEGORY_BUILDING:
                return nearestCell((Building)obj, x, y);
            case DYNAMIC_CATEGORY_EMPTY_TARGET:
                var point = (EmptyTarget)obj;
                return new Offset(point.X, point.Y);
            case DYNAMIC_CATEGORY_WALL:
                var wall = (Wall)obj;
                return new Offset(wall.X, wall.Y);
            default:
                return default;
        }
    }

    internal static Offset nearestCell(Building bu, int x, int y)
    {
        BuildingType type = bu.BuType;
        return new Offset(putInConstraints(x, bu.X, bu.X + type.W - 1), putInConstraints(y, bu.Y, bu.Y + type.H - 1));
    }

    internal static Offset buildingCenter(Building bu)
    {
        BuildingType type = bu.BuType;
        return new Offset(100 * bu.X + (100 * type.W - 100) / 2, 100 * bu.Y + (100 * type.H - 100) / 2);
    }
}
