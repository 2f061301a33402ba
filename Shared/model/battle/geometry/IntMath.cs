namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Division as every battle rule means it: truncating, and never an error. Use it wherever a
/// divisor may be zero; a divisor known to be at least 1 may use the plain operators.
/// </summary>
public static class IntMath
{
    /// <summary>The quotient; 0 when <paramref name="b"/> is 0.</summary>
    public static int Div(int a, int b) => b switch
    {
        0 => 0,
        // The processor traps on int.MinValue / -1; negating wraps to the same value.
        -1 => unchecked(-a),
        _ => a / b,
    };

    /// <summary>The remainder, with the sign of <paramref name="a"/>; <paramref name="a"/> itself when <paramref name="b"/> is 0.</summary>
    public static int Mod(int a, int b) => b switch
    {
        0 => a,
        -1 => 0,
        _ => a % b,
    };

    /// <summary>The magnitude; wraps where the system's own would raise an error.</summary>
    public static int Abs(int a) => a < 0 ? unchecked(-a) : a;
}
