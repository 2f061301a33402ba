/*
 * Holds two switches, normal and test, each with an address of its own.
 */
namespace com.stonecrow.vyr.entities;

public partial class SwitchConfiguration : PlainRecord
{
    public bool SwitchOn { get; set; }
    public bool SwitchTestOn { get; set; }
    public string SwitchTestUrl { get; set; }
    public string SwitchUrl { get; set; }
}
