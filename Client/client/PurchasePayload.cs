/*
 * Carries a profile id and a sale id to JSON and back, as in {"profileId":7,"saleId":3}.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.services;

/// <summary>Says which profile has bought what.</summary>
public class PurchasePayload
{
    public PurchasePayload()
    {
    }

    public PurchasePayload(string json) => Derialize(json);

    public int ProfileId { get; set; }

    public int SaleId { get; set; }

    /// <summary>
    /// Both keys must be there with int values, else this throws; ProfileId may then already hold
    /// the new value.
    /// </summary>
    public void Derialize(string json)
    {
        var values = JsonNode.Parse(json)!;
        ProfileId = (int)values["profileId"]!;
        SaleId = (int)values["saleId"]!;
    }

    public string Serialize() => new JsonObject { ["profileId"] = ProfileId, ["saleId"] = SaleId }.ToJsonString();

    public override string ToString() => "{profileId=" + ProfileId + ", saleId=" + SaleId + "}";
}
