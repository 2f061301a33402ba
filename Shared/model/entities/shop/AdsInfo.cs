/*
 * Carries a date with gold and credit amounts for ads.
 */
namespace com.stonecrow.vyr.entities;

public partial class AdsInfo : PlainRecord
{
    public DateTime AdsDt { get; set; }
    public int Gold { get; set; }
    public int Credits { get; set; }
}
