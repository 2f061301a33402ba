/*
 * An argument made of several strings; the array is stored as given, without a copy.
 */
namespace com.stonecrow.vyr.entities.tms;

public partial class TMSMethodListArgument : TMSMethodArgument
{
    public TMSMethodListArgument()
    {
    }

    public TMSMethodListArgument(string[] values)
    {
        Values = values;
    }

    public override int EntityType => EntityTypes.TMS_METHOD_LIST_ARGUMENT;

    public string[] Values { get; set; }
}
