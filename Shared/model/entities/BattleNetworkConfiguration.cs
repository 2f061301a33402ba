/*
 * Carries the socket check interval and the receive timeout for battles.
 */
namespace com.stonecrow.vyr.entities;

public partial class BattleNetworkConfiguration : StoneCrowSerializable
{
    public int CheckSocketInterval { get; set; }
    public int ReceiveMessageTimeout { get; set; }
}
