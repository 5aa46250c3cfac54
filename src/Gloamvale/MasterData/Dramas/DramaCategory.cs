namespace Pelvane.Gloamvale;

/// <summary>The categories of story scenes; each is also the id of its row.</summary>
public enum DramaCategory
{
    ItemGuide = 1,
    Expedition = 2,
    Opening = 6,
    Safeguard = 7,
    Ending = 9,
    Help = 10,
    Trophy = 11,
    Hint = 12,
    GiftFromFairy = 13,
    Boss = 14,
    Rancher = 15,
    Debug = 100,
}
