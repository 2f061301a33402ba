using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class Dialog : GAIActionNode
{
    public override int EntityType => 1554;

    public sbyte Color { get; set; }
    public sbyte Face { get; set; }
    public int Flags { get; set; }
    public int HeaderId { get; set; }
    public sbyte Icon { get; set; }
    public int StringId { get; set; }
    public sbyte Type { get; set; }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandDialog
    {
        Type = Type,
        Face = Face,
        StringId = StringId,
        HeaderId = HeaderId,
        Color = Color,
        Icon = Icon,
        Flags = Flags,
    };
}
