/*
 * Lets a player bind a phone number in two steps and collect a reward for it once. BIND_PHONE
 * makes a code and keeps it with the number under the account's id; VERIFY_PHONE compares the code
 * and writes the number to the account; GET_COMMON_REWARD then pays gold if a number is bound.
 * Waiting codes live in memory only, so after a restart of the server a player must ask again.
 */
using System.Security.Cryptography;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerAccount
    {
        /// <summary>
        /// Empty until a code was verified, which is how Reward tells that no number is bound.
        /// </summary>
        public string Phone { get; set; } = "";

        /// <summary>In seconds since 1970.</summary>
        public int PhoneBound { get; set; }

        public bool HasPhoneReward { get; set; }
    }
}

namespace LocalServer.Platform
{
    /// <summary>Binds phone numbers to accounts. No message can be sent from here, so the answer tells the code.</summary>
    internal sealed class Phones(World world)
    {
        private const int CodeLength = 6;
        private const int Tries = 3;
        private const int ShortestNumber = 5;
        private const int LongestNumber = 20;

        // Clients show this reward from row 9 of their table "global".
        private const int RewardId = 9;
        private const int RewardGold = 100;

        private readonly Dictionary<int, (string Phone, string Code, int TriesLeft)> codes = [];

        public void Register(Requests requests)
        {
            requests.Command("BIND_PHONE", MakeCode);
            requests.Command("VERIFY_PHONE", Verify);
            requests.Command("GET_COMMON_REWARD", Reward);
            requests.Command("CLICK_RED_POINT", (_, _) => null);
        }

        private static JsonObject Verdict(bool isAgreed, string text) => new() { ["ret"] = isAgreed, ["msg"] = text };

        private JsonNode MakeCode(Player player, JsonNode parameters)
        {
            string phone = parameters.Text("phone");
            // The length comes first, so phone[0] exists. A leading plus counts towards it:
            // "+1234" has 5 signs and passes, "1234" doesn't.
            if (phone.Length is < ShortestNumber or > LongestNumber || !phone.Skip(phone[0] == '+' ? 1 : 0).All(char.IsAsciiDigit))
                return Verdict(false, "That is no phone number.");
            string code = RandomNumberGenerator.GetString("0123456789", CodeLength);
            // A new request replaces the account's old code and gives three tries again.
            codes[player.AccountId] = (phone, code, Tries);
            return Verdict(true, $"This test server sends no message. Your code is {code}.");
        }

        private JsonNode Verify(Player player, JsonNode parameters)
        {
            string code = parameters.Text("code");
            // Taken out before the comparison, so a right code works only once.
            if (!codes.Remove(player.AccountId, out var made))
                return Verdict(false, "Ask for a new code.");
            if (code != made.Code)
            {
                // A wrong code goes back with one try less: 3, 2, 1, and the third mistake leaves
                // nothing to verify.
                if (made.TriesLeft > 1)
                    codes[player.AccountId] = made with { TriesLeft = made.TriesLeft - 1 };
                return Verdict(false, "That is not the code.");
            }
            (player.Account.Phone, player.Account.PhoneBound) = (made.Phone, (int)GameClock.UtcNow.ToUnixTimeSeconds());
            var answer = Verdict(true, "The number is bound to your account.");
            answer["phone"] = made.Phone;
            return answer;
        }

        private JsonNode Reward(Player player, JsonNode parameters)
        {
            var account = player.Account;
            // Binding another number doesn't reset the flag, so an account is paid once.
            if (parameters.Number("id") != RewardId || account.Phone == "" || account.HasPhoneReward)
                return new JsonObject { ["result"] = false };
            account.HasPhoneReward = true;
            world.Balances.Add(account, Balance.Gold, RewardGold);
            return new JsonObject { ["result"] = true, ["awards"] = new JsonArray(new JsonObject { ["goodsId"] = Products.Gold, ["count"] = RewardGold }) };
        }
    }
}
