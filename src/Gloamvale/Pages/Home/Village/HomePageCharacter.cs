using System.Collections;
using System.Numerics;
using GeneratedCommon.Common;
using InGame;
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The hero and the cat, who go about the village on their own and answer a click.</summary>
public sealed partial class HomePageCharacter : CommonView, IAudioConsumer
{
    private readonly CommonButton _catButton;
    private Transform _sprites = null!;
    private ItemModel _items = null!;

    private HomePageCharacter(QuarnObject figures)
    {
        CharacterButton = AddButton(figures, "Hero", new Vector2(84, 116));
        _catButton = AddButton(figures, "Cat", new Vector2(76, 76));
    }

    /// <summary>Follows the hero.</summary>
    public CommonButton CharacterButton { get; }

    public static HomePageCharacter Create(QuarnObject parent)
    {
        var figures = new QuarnObject("Figures", RectTransform.Fill(), parent);
        return figures.AddComponent(new HomePageCharacter(figures));
    }

    /// <summary>Puts both figures into the village, where they live until this view is destroyed.</summary>
    public void CreateCharacter(CharacterMaster character, ItemModel items)
    {
        _sprites = this.GetDataBagValue<Transform>("KinemoraCameraView")!;
        _items = items;
        CharacterButton.Click.Subscribe(_ => _isPlayerTapped = true).AddTo(Disposables);
        _catButton.Click.Subscribe(_ => _isCatTapped = true).AddTo(Disposables);
        SetCharacterPlayer(character, fadeSeconds: 0);
        StartRoutine(MoveCharacterCatIterator(SetCharacterCat()));
    }

    /// <summary>Keeps each button on its figure.</summary>
    public void UpdateCharacter()
    {
        Follow(CharacterButton, _characterPlayer);
        Follow(_catButton, _characterCat);

        static void Follow(CommonButton button, SSCharacter? figure)
        {
            if (figure?.PositionIfPresent is { } position)
            {
                button.RectTransform.AnchoredPosition = new Vector2(position.X, position.Y);
            }
        }
    }

    public void HideCharacter()
    {
        _characterPlayer?.Dispose();
        _characterCat?.Dispose();
    }

    protected override void OnDestroyInternal()
    {
        HideCharacter();
        base.OnDestroyInternal();
    }

    private static CommonButton AddButton(QuarnObject figures, string name, Vector2 size)
    {
        var place = RectTransform.At(Alignment.MiddleCenter, size.X, size.Y);
        place.Pivot = new Vector2(0.5f, 0.12f);
        var area = figures.AddChild(name, place, new Image { Color = Color.Clear }).Object;
        area.AddComponent(new UnselectableButton());
        return area.AddComponent(new CommonButton { Sound = null });
    }

    /// <summary>Starts a clip and waits for its end.</summary>
    private static IEnumerator Act(SSCharacter figure, Action play)
    {
        play();
        return figure.WaitAnimation();
    }

    private static IEnumerator Wait(float seconds)
    {
        for (var elapsed = 0f; elapsed < seconds; elapsed += Time.DeltaTime)
        {
            yield return null;
        }
    }

    /// <summary>Leaves the selection where it is, so that Enter still presses what it did before the click.</summary>
    private sealed class UnselectableButton : Button
    {
        public UnselectableButton() => IsNavigable = false;

        public override void OnPointerDown(PointerEvent e)
        {
        }
    }
}
