namespace com.stonecrow.vyr.entities.uw;

public partial class UWELabel : UWEText
{
    public override int EntityType => 95;

    public string Text { get; set; }
}
