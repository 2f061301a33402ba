namespace com.stonecrow.vyr.entities.uw;

public partial class UWETimer : UWEText
{
    public override int EntityType => 96;

    public DateTime Date { get; set; }
}
