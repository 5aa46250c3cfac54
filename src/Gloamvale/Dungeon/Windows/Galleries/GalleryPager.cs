using GeneratedCommon.Data;

namespace Pelvane.Gloamvale;

/// <summary>One entry of the collection, from which the player can go on to the others that he has met.</summary>
public abstract class GalleryPager<TContent>(int index, IReadOnlyList<TContent> contentModels) : BindableBase
    where TContent : GallerySelectionContentModelBase
{
    public bool PrevButtonEnable { get; } = contentModels.Count(static cell => cell.IsUnlocked) > 1;

    /// <summary>The entries form a ring, so there is a next one whenever there is a previous one.</summary>
    public bool NextButtonEnable => PrevButtonEnable;

    public TContent Content { get; private set; } = contentModels[index];

    /// <summary>Goes to the next entry that the player has met, and around at the ends.</summary>
    /// <param name="value">1 or -1.</param>
    public void AddIndex(int value)
    {
        // The ranch shows monsters that the player has tamed without beating them, so there may be no other one.
        for (var i = 1; i < contentModels.Count; i++)
        {
            var next = (index + i * value + contentModels.Count * i) % contentModels.Count;
            if (contentModels[next].IsUnlocked)
            {
                index = next;
                Content = contentModels[next];
                OnPropertyChanged(nameof(Content));
                return;
            }
        }
    }
}
