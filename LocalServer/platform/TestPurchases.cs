/*
 * Books ticket purchases and turns them into tickets in a second step. The page /pay finds the
 * account by user id and secret and adds an uncredited purchase to its list. Credit later adds up
 * what is uncredited, raises the balance and marks the purchases. It runs when the client checks
 * its balance, or on arrival if something is still waiting.
 */
using com.stonecrow.vyr.messages.billing;

namespace LocalServer.Accounts
{
    internal sealed record TestPurchase(DateTime Time, int Tickets, bool IsCredited);

    internal sealed partial class PlayerAccount
    {
        /// <summary>No money was paid for any of them.</summary>
        public List<TestPurchase> TestPurchases { get; init; } = [];
    }
}

namespace LocalServer.Platform
{
    /// <summary>Stands in for a payment service: a page books a purchase, and the client then asks for its tickets.</summary>
    internal sealed class TestPurchases(World world)
    {
        private const int MostTickets = 100_000;
        private const int KeptPurchases = 100;

        public void Register(Requests requests)
        {
            requests.Page("/pay", Book);
            requests.Handle<PallonCheckBalanceRequest, PallonCheckBalanceAnswer>((player, _) => Credit(player.Account));
            requests.Command("INIT_PAYMENT_PARAMS", (_, _) => null);
            // Whoever left before his client could ask gets them when he comes back.
            world.Arrived += player =>
            {
                if (player.Account.TestPurchases.Exists(purchase => !purchase.IsCredited))
                    Credit(player.Account);
            };
        }

        private HttpReply Book(HttpRequest request)
        {
            string? userId = request.Text("openId"), secret = request.Text("openKey");
            // An account without a secret hash is never found, whatever key is sent.
            var account = world.Accounts.Find(buyer => buyer.UserId == userId && buyer.SecretHash != null && buyer.IsProvenBy(secret))
                ?? throw new Refusal("The buyer is unknown.");
            if (request.Text("goods") != null || !int.TryParse(request.Text("number"), out int tickets) || tickets is <= 0 or > MostTickets)
                throw new Refusal("This server sells tickets only.");
            // Credited purchases are kept until the list is full, then all of them go at once: of
            // 100 with 40 credited, 60 remain. If none is credited, the new one is refused.
            if (account.TestPurchases.Count >= KeptPurchases && account.TestPurchases.RemoveAll(purchase => purchase.IsCredited) == 0)
                throw new Refusal("Too many purchases are waiting.");
            account.TestPurchases.Add(new TestPurchase(World.Now, tickets, false));
            return HttpReply.Json(tickets);
        }

        /// <summary>What the client says it has bought doesn't count.</summary>
        private PallonCheckBalanceAnswer Credit(PlayerAccount account)
        {
            var purchases = account.TestPurchases;
            // Summed before the marks are set, or the sum would be 0. A call with nothing waiting
            // adds 0.
            world.Balances.Add(account, Balance.Tickets, purchases.Where(purchase => !purchase.IsCredited).Sum(purchase => purchase.Tickets));
            for (int i = 0; i < purchases.Count; i++)
                purchases[i] = purchases[i] with { IsCredited = true };
            // The whole balance, not just what was added.
            return new PallonCheckBalanceAnswer(account.Tickets);
        }
    }
}
