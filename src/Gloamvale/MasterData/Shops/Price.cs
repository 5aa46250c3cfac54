using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
[Family(typeof(PriceGold), typeof(PriceMedal), Discriminator = typeof(PriceType))]
public abstract partial class Price;
