namespace com.stonecrow.vyr.entities.tms;

public partial class TMSButtonAction : StoneCrowSerializable
{
    public TMSMethodArgument[] Arguments { get; set; }
    public string Method { get; set; }
}
