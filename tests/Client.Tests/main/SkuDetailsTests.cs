/*
 * Checks how initiating the store cache turns a shop's price into a number and a short text.
 */
using com.stonecrow.vyr.scenes.main;

[Collection("engine")]
public sealed class SkuDetailsTests
{
    /// <summary>
    /// An amount of 0 sends it to the whole text, where a point or a comma may mark the decimals.
    /// "dear" stays as text with the value 0.
    /// </summary>
    [Theory]
    [InlineData("4.99", "", "4.99", 4.99f)]
    [InlineData("12", "", "12", 12f)]
    [InlineData("349.50", "", "350", 349.5f)]
    [InlineData("0", "EUR 2.49", "2.49", 2.49f)]
    [InlineData("0", "1.234,56 €", "1235", 1234.56f)]
    [InlineData("0", "12 345,00", "12345", 12345f)]
    [InlineData("0", "free", "0", 0f)]
    [InlineData("0", "123456789012345678901", "0", 0f)]
    [InlineData("dear", "", "dear", 0f)]
    public void A_shops_price_becomes_a_number_and_a_short_text(string amount, string wholeText, string price, float value)
    {
        var product = new SCSkuDetails { OriginalPriceValue = amount, OriginalPrice = wholeText };
        new SCStoreCache { Skus = [product] }.Initiate();
        Assert.Equal((price, value), (product.Price, product.PriceValue));
    }
}
