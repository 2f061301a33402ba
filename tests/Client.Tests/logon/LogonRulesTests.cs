/*
 * Checks three separate rules of the logon: which servers a guest is offered, which hot fix
 * scripts count as signed, and which account names are accepted. The server test changes one
 * visible entry by a small JSON difference, lets initServerData read it and counts what
 * GetServerList returns. The signature test makes its own key pairs and signs its scripts itself.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.platform;
using com.stonecrow.vyr.scenes.logon.gui;
using com.stonecrow.vyr.scenes.logon.network;
using Engine;

namespace Client.Tests.Logon;

[Collection("engine")]
public sealed class LogonRulesTests
{
    [Theory]
    [InlineData("{}", true)]
    [InlineData("""{ "state": 4 }""", false)]
    [InlineData("""{ "state": 4, "login": true }""", true)]
    [InlineData("""{ "platform": 1 }""", false)]
    [InlineData("""{ "channel": "other,local" }""", true)]
    [InlineData("""{ "channel": "other" }""", false)]
    [InlineData("""{ "audit": 1 }""", false)]
    [InlineData("""{ "type": 3 }""", true)]
    [InlineData("""{ "type": 1 }""", false)]
    [InlineData("""{ "lastLoginDate": "some day" }""", true)]
    public void A_guest_sees_the_servers_that_are_meant_for_him_once(string difference, bool isSeen)
    {
        using var host = EngineHost.Headless();
        (ClientConfiguration.Instance.m_loginType, ClientConfiguration.IsAudit) = ((int)ePlatform.ePlatform_Guest, false);
        var server = JsonNode.Parse("""{ "id": 1, "state": 1, "login": false, "platform": 3, "channel": "", "audit": 0, "type": 4 }""")!;
        // A JsonNode can have one parent only, so the value is cloned before it moves into server;
        // without that the assignment would throw.
        foreach (var (name, value) in JsonNode.Parse(difference)!.AsObject())
            server[name] = value!.DeepClone();

        // The same entry goes in twice, and a visible one must still be counted once.
        ServerListHelper.initServerData($"[{server}, {server}]");
        // Switched after the data are read, so the list has to keep what was chosen under the
        // earlier value.
        ClientConfiguration.IsAudit = true;

        Assert.Equal(isSeen ? 1 : 0, ServerListHelper.GetServerList().Count);
    }

    [Fact]
    public void A_hot_fix_counts_only_as_the_operator_has_signed_it()
    {
        using ECDsa own = ECDsa.Create(ECCurve.NamedCurves.nistP256), other = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        string key = Convert.ToBase64String(own.ExportSubjectPublicKeyInfo());
        // The signature covers the bytes of the script, not the line in front that holds the
        // prefix and the signature.
        static string Sign(ECDsa signer, string script) => HotfixSignature.Prefix + Convert.ToBase64String(signer.SignData(
            Encoding.UTF8.GetBytes(script), HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence)) + "\n" + script;
        string signed = Sign(own, "mend()");

        Assert.True(HotfixSignature.IsValid(signed, key));
        Assert.False(HotfixSignature.IsValid(signed, ""));
        // Refused are a script without a signature, one with text added, one with text slipped
        // into the unsigned first line, and one signed with another key.
        Assert.All(["mend()", signed + " harm()", signed.Replace("\n", "\rharm\n"), Sign(other, "mend()")], script =>
            Assert.False(HotfixSignature.IsValid(script, key)));
    }

    [Theory]
    [InlineData("second_player-2", true)]
    [InlineData("..", false)]
    [InlineData("a/b", false)]
    public void An_accounts_name_leads_to_no_other_folder(string name, bool isAllowed) =>
        Assert.Equal(isAllowed, GUILogonSelectServerListAction.IsAccountName(name));
}
