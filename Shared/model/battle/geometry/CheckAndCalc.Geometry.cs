namespace com.stonecrow.vyr.entities.battle;

public static partial class CheckAndCalc
{
    /// <summary>The length of a vector, in the units of its components.</summary>
    public static int calcDistance(Battle battle, int dx, int dy)
    {
        int a = IntMath.Abs(dx);
        int b = IntMath.Abs(dy);
        int longer = a > b ? a : b;
        if (longer == 0)
        {
            return 0;
        }

        int shorter = a > b ? b : a;
        sbyte[][] miscData = battle.MiscData;
        return IntMath.Div(100 * longer, miscData[Battle.cos][miscData[Battle.arctan][100 * shorter / longer]]);
    }

    public static int calcDistance(Battle battle, int dx, int dy, int dh) =>
        calcDistance(battle, calcDistance(battle, dx, dy), dh);

    /// <summary>The squared distance of two cells.</summary>
    public static int calcDistance(int x1, int y1, int x2, int y2) => squared(100 * (x1 - x2), 100 * (y1 - y2));

    public static short calcOrient(sbyte[][] miscData, int dx, int dy)
    {
        if (dx == 0 && dy == 0)
        {
            return 0;
        }

        sbyte[] arctan = miscData[Battle.arctan];
        int a = IntMath.Abs(dx);
        int b = IntMath.Abs(dy);
        int orient;
        if (dx >= 0 && dy >= 0)
        {
            orient = b < a ? arctan[100 * b / a] : 90 - arctan[100 * a / b];
        }
        else if (dy >= 0)
        {
            orient = a < b ? 90 + arctan[100 * a / b] : 180 - arctan[100 * b / a];
        }
        else if (dx < 0)
        {
            orient = b < a ? 180 + arctan[100 * b / a] : 270 - arctan[100 * a / b];
        }
        else
        {
            orient = a < b ? 270 + arctan[100 * a / b] : 360 - arctan[100 * b / a];
        }

        return (short)(orient == 360 ? 0 : orient);
    }

    public static Offset calcVector(sbyte[][] miscData, int radius, int orient)
    {
        sbyte[] cos = miscData[Battle.cos];
        int along = radius * cos[orient % 90] / 100;
        int aside = radius * cos[90 - orient % 90] / 100;
        return (orient / 90) switch
        {
            0 => new Offset(along, aside),
            1 => new Offset(-aside, along),
            2 => new Offset(-along, -aside),
            _ => new Offset(aside, -along),
        };
    }

    /// <summary>The step to the next cell in one of eight directions; no step for any other number.</summary>
    public static Offset calcCellVector(int orient) => orient switch
    {
        0 => new Offset(1, 0),
        1 => new Offset(1, 1),
        2 => new Offset(0, 1),
        3 => new Offset(-1, 1),
        4 => new Offset(-1, 0),
        5 => new Offset(-1, -1),
        6 => new Offset(0, -1),
        7 => new Offset(1, -1),
        _ => default,
    };

    /// <summary>The shorter turn from one angle to the other, -180 to 180.</summary>
    public static int calcDOrient(int orient1, int orient2)
    {
        int d = orient2 - orient1;
        return d > 180 ? d - 360 : d < -180 ? d + 360 : d;
    }

    public static int calcDOrientAbs(int orient1, int orient2) => IntMath.Abs(calcDOrient(orient1, orient2));

    /// <summary>The sign of the shorter turn; equal angles count as negative.</summary>
    public static int calcOrientInc(int orient1, int orient2) => calcDOrient(orient1, orient2) >= 1 ? 1 : -1;

    /// <summary>Whether an angle lies on the shorter arc between two others, ends included.</summary>
    public static bool isOrientBetween(int center, int orient1, int orient2) =>
        calcDOrientAbs(orient1, center) + calcDOrientAbs(center, orient2) == calcDOrientAbs(orient1, orient2);

    /// <summary>Whether an angle lies in a sector, whose end may be above 359.</summary>
    public static bool isAngleBetween(int angle, int from, int to)
    {
        if (angle > to)
        {
            angle -= 360;
        }
        else if (angle < from)
        {
            angle += 360;
        }

        return from <= angle && angle <= to;
    }

    /// <summary>The angle, seen from the centre of a circle, at which a tangent from a point touches it.</summary>
    /// <param name="orientation">Has no effect.</param>
    /// <param name="inc">1 or -1 for the side of the tangent.</param>
    public static int calcTangent(Battle battle, Offset center, int radius, Offset point, int orientation, int inc)
    {
        int angle = arccos(battle, radius, calcDistance(battle, center.X - point.X, center.Y - point.Y));
        return (inc * angle + calcOrient(battle.MiscData, point.X - center.X, point.Y - center.Y) + 360) % 360;
    }

    /// <summary>The angle between the way to the centre of a circle and the tangent to it.</summary>
    public static int calcDTangent(Battle battle, int xFrom, int yFrom, int xc, int yc, int radius) =>
        90 - arccos(battle, radius, calcDistance(battle, xc - xFrom, yc - yFrom));

    public static int calcArcLength(int radius, int angle1, int angle2, int inc)
    {
        int swept = inc >= 1 ? angle2 - angle1 : angle1 - angle2;
        if (swept < 0)
        {
            swept += 360;
        }

        return radius * 628 / 100 * swept / 360;
    }

    /// <summary>In cells; 127 beyond 15 cells on either axis.</summary>
    public static int calcDistanceSight(sbyte[][] miscData, int x1, int y1, int x2, int y2)
    {
        int dx = x1 - x2 + Battle.MATRIX_XY;
        int dy = y1 - y2 + Battle.MATRIX_XY;
        if ((uint)dx >= Battle.MATRIX_SIZE || (uint)dy >= Battle.MATRIX_SIZE)
        {
            return sbyte.MaxValue;
        }

        return (miscData[Battle.fire_dir_matrix][dy * Battle.MATRIX_SIZE + dx] >> 3) & 31;
    }

    private static int squared(int dx, int dy) => dx * dx + dy * dy;

    private static int arccos(Battle battle, int radius, int distance)
    {
        // A point inside the circle has no tangent; the one through the nearest point serves.
        int ratio = IntMath.Div(100 * radius, distance);
        return battle.MiscData[Battle.arccos][ratio > 100 ? 100 : ratio];
    }
}
