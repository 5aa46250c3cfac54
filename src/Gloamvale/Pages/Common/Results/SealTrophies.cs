namespace Pelvane.Gloamvale.UI;

/// <summary>A medal for each kind of thing that the player did without.</summary>
internal sealed class SealTrophies
{
    private readonly QuarnObject _row;
    private readonly Dictionary<SealType, SealMedal> _medals;

    public SealTrophies(ColumnFrame frame)
    {
        _row = frame.Body.AddLine("Trophies", spacing: 12, Alignment.MiddleCenter);
        _medals = SealMedal.Order.ToDictionary(static seal => seal, seal => new SealMedal(_row, seal));
    }

    /// <summary>Makes one button of the whole row.</summary>
    public CommonButton AddButton()
    {
        _row.AddComponent(new Image { Color = Color.Clear });
        _row.AddComponent(new Button { TintsWhole = true });
        return _row.AddComponent(new CommonButton());
    }

    /// <summary>Lights the medals that were won; without any knowledge of them there is no row.</summary>
    public void Set(SealType? seals)
    {
        _row.ActiveSelf = seals is not null;
        foreach (var (seal, medal) in _medals)
        {
            medal.Set((seals & seal) > 0);
        }
    }
}
