namespace com.stonecrow.vyr.entities.uw;

public abstract partial class UWEText : UWElement
{
    public sbyte Font { get; set; }
    public sbyte Pivot { get; set; }
    public sbyte TextAlign { get; set; }
}
