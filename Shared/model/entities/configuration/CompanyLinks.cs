/*
 * Groups the company's social network links, one string for each network.
 */
namespace com.stonecrow.vyr.entities;

public partial class CompanyLinks : PlainRecord
{
    public string Vk { get; set; }
    public string Facebook { get; set; }
    public string GooglePlus { get; set; }
    public string YouTube { get; set; }
}
