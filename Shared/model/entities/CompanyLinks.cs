/*
 * Carries four links as text, one for each of four public services.
 */
namespace com.stonecrow.vyr.entities;

public partial class CompanyLinks : StoneCrowSerializable
{
    public string Facebook { get; set; }
    public string GooglePlus { get; set; }
    public string Vk { get; set; }
    public string YouTube { get; set; }
}
