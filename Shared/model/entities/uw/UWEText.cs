/*
 * Provides the font, pivot and alignment shared by labels and timers, with copyText as their
 * common copying step.
 */
namespace com.stonecrow.vyr.entities.uw;

public abstract partial class UWEText : UWElement
{
    /// <summary>
    /// Pivots run row by row through a 3 by 3 grid, as row * 3 + column: PIVOT_RIGHT is 1 * 3 + 2 =
    /// 5.
    /// </summary>
    public const sbyte PIVOT_TOP_LEFT = 0;
    public const sbyte PIVOT_TOP = 1;
    public const sbyte PIVOT_TOP_RIGHT = 2;
    public const sbyte PIVOT_LEFT = 3;
    public const sbyte PIVOT_CENTER = 4;
    public const sbyte PIVOT_RIGHT = 5;
    public const sbyte PIVOT_BOTTOM_LEFT = 6;
    public const sbyte PIVOT_BOTTOM = 7;
    public const sbyte PIVOT_BOTTOM_RIGHT = 8;

    public sbyte Font { get; set; }
    public sbyte Pivot { get; set; }
    public sbyte TextAlign { get; set; }

    public void copyText(UWEText target)
    {
        copyElement(target);
        target.Font = Font;
        target.Pivot = Pivot;
        target.TextAlign = TextAlign;
    }
}
