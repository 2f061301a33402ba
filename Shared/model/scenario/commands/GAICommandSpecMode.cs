namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSpecMode : GAICommand
{
    public const sbyte ACT_STOP = 0;
    public const sbyte ACT_HOLD = 1;
    public const sbyte ACT_SIEGE_TO = 2;
    public const sbyte ACT_SIEGE_FROM = 3;
    public const sbyte ACT_HIDE = 4;
    public const sbyte ACT_DEFEND = 5;
    public const sbyte ACT_RESET_SPEED = 6;
    public const sbyte ACT_DONT_SHOOT = 7;

    public override int EntityType => 1154;

    public sbyte Act { get; set; }
}
