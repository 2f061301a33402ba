/*
 * Checks what players own: goods given, taken, used up or lent for a time, and what the client is
 * told about it. The tests change ada's products inside Turn and then compare the messages that
 * reach her. ReadCount takes the next push about an item, and ReadWorn asks which looks are worn.
 */
using System.IO;
using System.Text.Json.Nodes;
using LocalServer;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.configuration;

namespace Client.Tests.Networking;

public sealed class ProductServerTests : ServerTest
{
    private const int Credits = 1, Repair = 41205, RenameCard = 101201;

    [Fact]
    public void Goods_of_all_kinds_are_told_when_they_come_and_when_they_go()
    {
        int credits = ada.Configuration.CurrentProfile.Credits;
        // The text lists product:count pairs. The card stands in it twice to show that each entry
        // is told by itself.
        Turn(server, world => world.Products.Give(world.Accounts[1], $"{Credits}:500,{Repair}:2,{RenameCard}:1,{RenameCard}:2"));
        Assert.Equal(credits + 500, ada.Receive<SetProfileCredits>().Value);
        Assert.Equal(2, Assert.Single(ada.Receive<AddBoosts>().Values).Value);
        // The pushes carry the number then held, not the number added: 1, then 1 + 2 = 3.
        Assert.Equal([1, 3], [ReadCount(), ReadCount()]);

        Turn(server, world =>
        {
            var account = world.Accounts[1];
            // Three cards are held, so taking four must fail and take nothing. The single one
            // taken next leaves the 2 read at the end.
            Assert.False(world.Products.TryTake(account, RenameCard, 4));
            Assert.All([Credits, Repair, RenameCard], product => Assert.True(world.Products.TryTake(account, product, 1)));
        });
        Assert.Equal(credits + 499, ada.Receive<SetProfileCredits>().Value);
        Assert.Equal(1, Assert.Single(ada.Receive<DeleteBoosts>().Values).Count);
        Assert.Equal(2, ReadCount());
    }

    [Fact]
    public void A_second_name_card_has_to_wait()
    {
        sbyte Rename(string name) => ada.Ask<ChangeNameAnswer>(new ChangeNameRequest { Name = name }).Status;
        Turn(server, world => world.Products.Give(world.Accounts[1], $"{RenameCard}:2"));
        // The first change is free, the second uses a card, and the third has to wait although a
        // card is left.
        Assert.Equal([0, 0, ChangeNameAnswer.STATUS_COULD_NOT_BE_CHANGED], [Rename("Ada One"), Rename("Ada Two"), Rename("Ada Three")]);
        // Moves the last use three days back instead of waiting, after which the second card
        // works.
        Turn(server, world => world.Accounts[1].UsedProducts[RenameCard] -= TimeSpan.FromDays(3));
        Assert.Equal([0, ChangeNameAnswer.STATUS_COULD_NOT_BE_CHANGED], [Rename("Ada Three"), Rename("Ada Four")]);
    }

    [Fact]
    public void A_look_that_was_lent_is_worn_until_its_time_is_over()
    {
        const int Banner = 230001;
        // Both sides have a banner; their numbers are those of the sides.
        int look = ada.Configuration.CurrentProfile.Fraction.Id;
        // Refused as long as she doesn't own the banner.
        Assert.NotEmpty(Ask("EQUIP_ITEM", new() { ["id"] = look, ["isEquip"] = true }).ErrorCode);
        Turn(server, world => world.Products.Lend(world.Accounts[1], Banner, TimeSpan.FromDays(1)));
        Assert.Equal(look, (int)JsonNode.Parse(Ask("EQUIP_ITEM", new() { ["id"] = look, ["isEquip"] = true }).Result)!["id"]!);
        Assert.Equal(look, (int)Assert.Single(ReadWorn())!);
        Turn(server, world =>
        {
            var products = world.Accounts[1].Products;
            int lent = products.FindIndex(stack => stack.Product == Banner);
            // Ends the loan a second ago. The copy made by "with" must be put back, or the list
            // would keep the old end.
            products[lent] = products[lent] with { End = World.Now.AddSeconds(-1) };
        });
        Assert.Empty(ReadWorn());
        Turn(server, world =>
        {
            world.Products.Lend(world.Accounts[1], Banner, TimeSpan.FromDays(1));
            world.Products.Give(world.Accounts[1], $"{Banner}:1");
            // A banner given for good takes the place of the one lent: one valid stack without an
            // end is left. The stack that ran out above may still be listed, so those that are
            // over don't count.
            Assert.Single(world.Accounts[1].Products, stack => stack.Product == Banner && !stack.IsOver && stack.End == null);
            Assert.DoesNotContain(world.Accounts[1].Products, stack => stack.Product == Banner && !stack.IsOver && stack.End != null);
        });
    }

    private JsonArray ReadWorn()
    {
        int profile = ada.Configuration.CurrentProfile.Id;
        // The request takes a list of profiles, and the answer keeps the looks under each
        // profile's number.
        return JsonNode.Parse(Ask("GET_FACADE_ITEM", new() { ["id"] = $"[{profile}]" }).Result)!["items"]![$"{profile}"]!.AsArray();
    }

    private int ReadCount()
    {
        // Uses up one push per call, so the calls must follow the order in which the server sent
        // them.
        Assert.True(ada.Connection.TryReceive<IdsCommonAnswer>(out var push, one => one.Command == "UPDATE_ITEM_EVENT"));
        // The result within the push is again a string of JSON, an array whose first item has the
        // count.
        return (int)JsonNode.Parse((string)JsonNode.Parse(push.Result)!["result"]!)![0]!["stackNum"]!;
    }
}
