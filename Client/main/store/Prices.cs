namespace com.stonecrow.vyr.scenes.main.gui;

public enum CurrencyType { Real, RealSku, Gold, Credits, Tokens }

/// <param name="Value">The amount as it is shown.</param>
public readonly record struct GoodsPrice(CurrencyType Type, string Value);

/// <param name="Value">In percent.</param>
/// <param name="String">As it is shown.</param>
public readonly record struct GoodsDiscount(int Value, string String);
