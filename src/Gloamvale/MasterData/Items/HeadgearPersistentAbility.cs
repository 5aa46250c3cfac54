namespace Pelvane.Gloamvale;

/// <summary>What some headgear does besides its abilities. Its picture tells, and each hero has one of a kind.</summary>
public static class HeadgearPersistentAbility
{
    extension(ItemMaster item)
    {
        /// <summary>It calls a strong monster to every floor.</summary>
        public bool IsChampionsHelm => item.IsHeadgearFrom(150);

        /// <summary>By the hat's own strength, as with wands.</summary>
        public bool StrengthensArrows => item.IsHeadgearFrom(160);

        public bool StrengthensWands => item.IsHeadgearFrom(170);

        public bool GuardsBag => item.IsHeadgearFrom(180);

        private bool IsHeadgearFrom(int firstImageId) =>
            item.Type == ItemCategoryType.Headgear && item.ImageId - firstImageId is >= 0 and < 4;
    }
}
