/*
 * Turns a shop's price texts into a number and a tidy text. Initiate reads OriginalPriceValue
 * first and falls back on the free-form OriginalPrice when that gives zero, so both must be set
 * before it runs. TryTakeValue stores what was read in PriceValue, from which the final Price is
 * written. SCStoreCache does this for a whole list.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>A product as a shop reports it. <see cref="Initiate"/> makes a number and a short text of its free-form price.</summary>
public sealed class SCSkuDetails
{
    private const int LongestAmount = 20;
    private const float WholePricesFrom = 300;

    public SCSkuDetails(string sku = "") => Sku = sku;

    /// <summary>
    /// Writes the price with two to four decimals, so 4.5 becomes "4.50", and in the invariant
    /// culture, so that Initiate can read it back.
    /// </summary>
    public SCSkuDetails(string sku, float priceValue, string currencyCode)
    {
        (Sku, PriceValue, CurrencyCode) = (sku, priceValue, currencyCode);
        Price = OriginalPriceValue = priceValue.ToString("0.00##", CultureInfo.InvariantCulture);
        OriginalPrice = currencyCode + Price;
    }

    public string Sku { get; set; }
    public string Price { get; private set; } = "";
    public float PriceValue { get; private set; }
    public string CurrencyCode { get; set; } = "";

    /// <summary>The shop's whole text, with signs and separators.</summary>
    public string OriginalPrice { get; set; } = "";

    public string OriginalPriceValue { get; set; } = "";

    /// <summary>The amount in a text, its last separator taken for the decimal point. Empty when there is none, or one too long.</summary>
    public static string ParseOriginalPrice(string? text)
    {
        var amount = string.Concat((text ?? "").SkipWhile(sign => !char.IsAsciiDigit(sign)).Where(sign => sign != ' ')
            .TakeWhile(sign => char.IsAsciiDigit(sign) || sign is ',' or '.'));
        // Separators count towards the length. The empty result can't be parsed, so Initiate then
        // leaves Price as it was.
        if (amount.Length > LongestAmount)
            return "";
        // "1.234,50 €" arrives here as "1.234,50": the comma is the last separator, the dot is
        // dropped, and "1234.50" results.
        var point = amount.LastIndexOfAny([',', '.']);
        return point < 0 ? amount : string.Concat(amount[..point].Where(char.IsAsciiDigit)) + "." + amount[(point + 1)..];
    }

    public void Initiate()
    {
        Price = OriginalPriceValue;
        if (!TryTakeValue(Price))
        {
            SCDebug.Error($"Unable to parse the SkuDetails.PriceValue: {this}");
            return;
        }
        if (Math.Abs(PriceValue) < 1e-6f && !TryTakeValue(ParseOriginalPrice(OriginalPrice)))
            return;
        // 12.5 becomes "12.50", 5 becomes "5", and 349.9 becomes "350", as cents are dropped from
        // WholePricesFrom on.
        Price = PriceValue.ToString(PriceValue % 1 > 0 && PriceValue < WholePricesFrom ? "0.00" : "0", CultureInfo.InvariantCulture);
    }

    public override string ToString() =>
        $"SCSkuDetails{{sku={Sku}, price={Price}, currencyCode={CurrencyCode}, originalPrice={OriginalPrice}, originalPriceValue={OriginalPriceValue}}}";

    private bool TryTakeValue(string text)
    {
        // A failed parse sets value to 0, so PriceValue never keeps an earlier amount.
        var isRead = float.TryParse(text, NumberStyles.Currency, CultureInfo.InvariantCulture, out var value);
        PriceValue = value;
        return isRead;
    }
}

public sealed class SCStoreCache
{
    public List<SCSkuDetails> Skus { get; set; } = [];

    public void Initiate() => Skus.ForEach(sku => sku.Initiate());
}
