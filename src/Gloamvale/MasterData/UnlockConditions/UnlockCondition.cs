using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>What a player must have done before something opens.</summary>
[Record(Dependent = true)]
[Family(
    typeof(UnlockConditionDungeon),
    typeof(UnlockConditionExpedition),
    typeof(UnlockConditionReserved),
    Discriminator = typeof(UnlockConditionType))]
public abstract partial class UnlockCondition;
