/*
 * Computes the lookup tables that the integer geometry of a battle reads instead of calling
 * floating-point functions. createMiscData fills rows of signed bytes, with cosines and ratios
 * scaled by 100 and angles in whole degrees. createMintData yields a fixed pseudo-random sequence.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Makes the tables of a battle that comes from no server. Rows that no rule reads are empty.
/// The results are kept with the battle, so rounding can never differ between its clients.
/// </summary>
public static class BattleTables
{
    private const int SpeedClasses = 128;
    private const int RandomCount = 4099;

    public static sbyte[][] createMiscData()
    {
        sbyte[][] rows = new sbyte[Battle.misc_data_count][];
        // Unused rows get an empty array, so that no row is null.
        Array.Fill(rows, []);
        rows[Battle.octant_dir] = octantSteps();
        rows[Battle.dir_cells] = [1, 1, 0, -1, -1, -1, 0, 1, 0, 1, 1, 1, 0, -1, -1, -1];
        // Indexed by 3 * (dx + 1) + dy + 1: the step (1, -1) has index 6 and gives direction 7.
        // The middle entry, for no step, is 0.
        rows[Battle.offset_to_dir] = [5, 4, 3, 6, 0, 2, 7, 0, 1];
        rows[Battle.fire_dir_matrix] = sightDistances();
        rows[Battle.step_count] = row(SpeedClasses, s => s, 1);
        // The diagonal is 1.41 times as long, rounded: 10 gives 14. From 91 on the clamp holds it
        // at 127.
        rows[Battle.step_count + 1] = row(SpeedClasses, s => (141 * s + 50) / 100, 1);
        rows[Battle.arctan] = row(101, i => degrees(Math.Atan(i / 100.0)));
        // calcDistance combines this with arctan: for 30 and 40 the ratio 75 gives 37 degrees,
        // whose cosine 80 makes 100 * 40 / 80 = 50.
        rows[Battle.cos] = row(91, i => (int)Math.Round(100 * Math.Cos(i * Math.PI / 180)));
        rows[Battle.arccos] = row(101, i => degrees(Math.Acos(i / 100.0)));
        return rows;
    }

    public static int[][] createMintData()
    {
        int[] values = new int[RandomCount];
        int x = 1;
        for (int i = 0; i < values.Length; i++)
        {
            // The start value is fixed, so each call gives the same numbers. Overflow wraps and
            // the mask keeps them non-negative.
            x = unchecked(x * 1103515245 + 12345) & int.MaxValue;
            values[i] = x >> 8;
        }

        return [values];
    }

    /// <summary>For each octant of a route the straight step and the diagonal one, as x and y.</summary>
    private static sbyte[] octantSteps()
    {
        sbyte[] steps = new sbyte[32];
        for (int octant = 0; octant < 8; octant++)
        {
            // Bit 4 gives the sign of x, bit 2 that of y, and bit 1 the axis of the straight step.
            // Octant 5 goes (1, 0) or (1, -1).
            sbyte x = (sbyte)((octant & 4) != 0 ? 1 : -1);
            sbyte y = (sbyte)((octant & 2) != 0 ? 1 : -1);
            bool steep = (octant & 1) == 0;
            steps[4 * octant] = steep ? (sbyte)0 : x;
            steps[4 * octant + 1] = steep ? y : (sbyte)0;
            steps[4 * octant + 2] = x;
            steps[4 * octant + 3] = y;
        }

        return steps;
    }

    private static sbyte[] sightDistances()
    {
        sbyte[] matrix = new sbyte[Battle.MATRIX_SIZE * Battle.MATRIX_SIZE];
        for (int i = 0; i < matrix.Length; i++)
        {
            int dx = i % Battle.MATRIX_SIZE - Battle.MATRIX_XY;
            int dy = i / Battle.MATRIX_SIZE - Battle.MATRIX_XY;
            // calcDistanceSight shifts back by 3 and masks with 31, which also undoes the sign: 21
            // is stored as -88 and read as 21.
            matrix[i] = (sbyte)((int)Math.Round(Math.Sqrt(dx * dx + dy * dy)) << 3);
        }

        return matrix;
    }

    /// <summary>
    /// Clamping before the cast keeps large values from wrapping to negative ones.
    /// </summary>
    private static sbyte[] row(int length, Func<int, int> value, int least = 0)
    {
        sbyte[] entries = new sbyte[length];
        for (int i = 0; i < length; i++)
        {
            entries[i] = (sbyte)Math.Clamp(value(i), least, sbyte.MaxValue);
        }

        return entries;
    }

    private static int degrees(double radians) => (int)Math.Round(radians * 180 / Math.PI);
}
