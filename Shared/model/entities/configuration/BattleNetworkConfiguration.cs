/*
 * Holds two network timings as ints; the type does not tell their unit.
 */
namespace com.stonecrow.vyr.entities;

public partial class BattleNetworkConfiguration : PlainRecord
{
    public int CheckSocketInterval { get; set; }
    public int ReceiveMessageTimeout { get; set; }
}
