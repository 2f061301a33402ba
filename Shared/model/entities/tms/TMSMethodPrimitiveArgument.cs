/*
 * An argument with a single value, carried as a string, so numbers must be turned into text first.
 */
namespace com.stonecrow.vyr.entities.tms;

public partial class TMSMethodPrimitiveArgument : TMSMethodArgument
{
    public TMSMethodPrimitiveArgument()
    {
    }

    public TMSMethodPrimitiveArgument(string value)
    {
        Value = value;
    }

    public override int EntityType => EntityTypes.TMS_METHOD_PRIMITIVE_ARGUMENT;

    public string Value { get; set; }
}
