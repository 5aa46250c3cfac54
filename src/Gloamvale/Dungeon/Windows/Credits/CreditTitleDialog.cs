using System.Collections;
using PvCommon;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The credits. They roll by themselves until they end or, where that is allowed, until the player scrolls.</summary>
public sealed partial class CreditTitleDialog : DialogBase<CreditTitleDialogModel>
{
    private const float TitleFadeSeconds = 2;
    private const float SecondsAfterRoll = 3;

    /// <summary>In shares of the whole roll per second.</summary>
    private const float SlowestSpeed = 0.01f;

    /// <inheritdoc cref="SlowestSpeed"/>
    private const float FastestSpeed = 0.03f;

    /// <summary>The longer it is, the earlier the roll slows down.</summary>
    private const float BrakingDistance = 80;

    private bool _isSteered;

    private IEnumerator Roll()
    {
        yield return _title.FadeAsync(1, TitleFadeSeconds);
        var braking = BrakingDistance / _list.RectTransform.Height;
        for (var position = 1f; position >= 0 && (Model.IsAutomaticOnly || !_isSteered);)
        {
            _scroll.VerticalNormalizedPosition = position;
            var eased = MathF.Min(1 - MathF.Pow(position, 6), position * position / braking);
            position -= Time.DeltaTime * MathF.Min(FastestSpeed, SlowestSpeed + eased);
            yield return null;
        }

        if (Model.IsAutomaticOnly)
        {
            yield return new WaitForSeconds(SecondsAfterRoll);
            Close();
        }
    }
}
