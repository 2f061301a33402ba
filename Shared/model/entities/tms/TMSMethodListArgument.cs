namespace com.stonecrow.vyr.entities.tms;

public partial class TMSMethodListArgument : TMSMethodArgument
{
    public override int EntityType => 41;

    public string[] Values { get; set; }
}
