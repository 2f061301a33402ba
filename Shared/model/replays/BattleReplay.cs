/*
 * Carries a recorded battle as one message, which ReplayFile writes as the file's body; the
 * entries of CommandsAtTicks are AICommandsAtTick objects in rising tick order.
 */
using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities.battle;

public partial class BattleReplay : Message
{
    public override int Type => 32000;

    public Battle Battle { get; set; }
    [CollectionMaxSize(300000)]
    public List<Message> CommandsAtTicks { get; set; }
    public int LastTick { get; set; }
    public string MapPrefabFilename { get; set; }
    public int MapRotation { get; set; }
    public string MinimapTextureFilename { get; set; }
    public int SideId { get; set; }
}
