namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandProgressBar : GAICommand
{
    public override int EntityType => 1162;

    public int Header { get; set; }
    public int Hint { get; set; }
    public bool ShowValue { get; set; }
    public bool ValueHint { get; set; }
}
