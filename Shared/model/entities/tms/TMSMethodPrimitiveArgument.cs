namespace com.stonecrow.vyr.entities.tms;

public partial class TMSMethodPrimitiveArgument : TMSMethodArgument
{
    public override int EntityType => 42;

    public string Value { get; set; }
}
