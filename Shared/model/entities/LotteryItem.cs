/*
 * Describes one prize of the lottery with its probability, amount, order and profit. Its item is a
 * single Entity, where Goods gives a whole list.
 */
namespace com.stonecrow.vyr.entities;

public partial class LotteryItem : Entity
{
    public override int EntityType => 50;

    public int Amount { get; set; }
    public int Category { get; set; }
    public int GiveC { get; set; }
    public int GiveG { get; set; }
    public Entity GiveItem { get; set; }
    public int GiveT { get; set; }
    public string Icon { get; set; }
    public int Order { get; set; }
    public int OrderInfo { get; set; }
    public int Prob { get; set; }
    public int ProbInfo { get; set; }
    public int Profit { get; set; }
    public int Type { get; set; }
}
