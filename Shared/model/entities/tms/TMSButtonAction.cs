namespace com.stonecrow.vyr.entities.tms;

/// <summary>A named action of the client with its arguments.</summary>
public partial class TMSButtonAction : PlainRecord
{
    public TMSButtonAction()
    {
    }

    public TMSButtonAction(string method, TMSMethodArgument[] arguments)
    {
        Method = method;
        Arguments = arguments;
    }

    public string Method { get; set; }
    public TMSMethodArgument[] Arguments { get; set; }
}
