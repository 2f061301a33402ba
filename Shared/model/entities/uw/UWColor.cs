/*
 * Holds a text colour as four float channels, converted from 0-255 integers by the four-argument
 * constructor.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWColor : PlainRecord
{
    /// <summary>
    /// Leaves the four channels at 0, alpha included, until they are set.
    /// </summary>
    public UWColor()
    {
    }

    /// <summary>Takes the channels from 0 to 255.</summary>
    public UWColor(int red, int green, int blue, int alpha)
    {
        TextColorR = integerToFloat(red);
        TextColorG = integerToFloat(green);
        TextColorB = integerToFloat(blue);
        TextColorA = integerToFloat(alpha);
    }

    public float TextColorR { get; set; }
    public float TextColorG { get; set; }
    public float TextColorB { get; set; }
    public float TextColorA { get; set; }

    /// <summary>
    /// Maps 0 to 0, 128 to about 0.502 and 255 to 1. Nothing is clamped, so 510 gives 2. The float
    /// divisor prevents integer division.
    /// </summary>
    public static float integerToFloat(int value) => value / 255f;

    /// <summary>
    /// A shallow clone is enough for the four channels, as floats are copied by value.
    /// </summary>
    public UWColor cloneMe() => (UWColor)MemberwiseClone();
}
