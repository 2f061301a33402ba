namespace com.stonecrow.vyr.localization;

/// <summary>How amounts are written, for <see cref="FixedTexts.Format"/>.</summary>
public static class Measures
{
    public const string Seconds = "{0}秒", PerMinute = "{0}/分钟", ShotsPerMinute = "{0}发/分钟", CellsPerMinute = "{0}格/分钟";
    public const string Cells = "{0}格", CellsExactly = "{0:0.00}格", Area = "{0}x{1}格";
}
