/*
 * Builds a stage with a control panel and shows one actor's portrait on it. Start lays everything
 * out; the id fields and position tabs then merely store a choice, and nothing is loaded until
 * Create is pressed. That calls CreateActor, which puts the portrait into the chosen container,
 * and SetFaceTypeList, which fills the grid of faces. A click in the grid goes to SetFaceType,
 * which acts on the portrait shown at that time.
 */
using System.Numerics;
using Pelvane.Drama.Views.Quarn;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using FaceType = Pelvane.Gloamvale.DramaActorExtensions.FaceType;

namespace Pelvane.Gloamvale.Development;

/// <summary>Shows the faces of an actor, one at a time.</summary>
public sealed class DebugDramaActor : QuarnBehaviour
{
    /// <summary>
    /// The stage, its containers and the inset of the controls share this height, so that the panel
    /// doesn't cover the portrait.
    /// </summary>
    private const float StageHeight = 540;

    private QuarnObject _actorContainer = null!;
    private QuarnObject? _actorObject;
    private Selector _faceTypeListView = null!;
    private Text _messageText = null!;
    private Text _nameText = null!;
    private int _actorId = 1;
    private int _portraitId = 1;

    /// <summary>Puts the chosen portrait at the chosen place.</summary>
    public void CreateActor()
    {
        // The old portrait goes first, so an unknown id leaves the stage empty, with a message,
        // instead of showing the wrong actor.
        _actorObject?.Destroy();
        // Actor 12 with portrait 3 gives a path ending in /Actor/00012/003.
        var name = $"{AssetManager.DramaImagePath}/Actor/{_actorId:D5}/{_portraitId:D3}";
        _actorObject = AssetBundleAssetLoader.IsContains(name) ? AssetBundleAssetLoader.Load<Template>(name).Create(_actorContainer) : null;
        _messageText.Content = _actorObject is null ? $"There is no picture {name}." : "";
    }

    public void SetFaceTypeList()
    {
        _faceTypeListView.DataContext = Array.ConvertAll(Enum.GetValues<FaceType>(), static face => new DebugContentModel((int)face, ((int)face).ToZeroPadding(2), face));
        // Marks the first face, the one with the lowest number, as GetValues sorts by value.
        _faceTypeListView.SelectedItem = _faceTypeListView.ItemsSource?[0];
    }

    public void SetFaceType(FaceType faceType)
    {
        // Portraits come in two kinds. One has an Animator, whose triggers are named by the face's
        // number in two digits, so 3 fires "03"; the other switches sprites through a state group.
        // With no portrait, or neither component, nothing happens.
        if (_actorObject?.GetComponent<Animator>() is { } animator)
        {
            animator.SetTrigger(((int)faceType).ToZeroPadding(2));
        }
        else
        {
            _actorObject?.GetComponent<SpriteElementStateGroup>()?.SetFaceType(faceType);
        }
    }

    protected override void Start()
    {
        Object.AddChild("Ground", RectTransform.Fill(), new Image { Color = Palette.Raised });
        var stage = new QuarnObject("Stage", RectTransform.Row(0, StageHeight), Object);
        var frame = PageFrame.Create(Object.AddChild("Controls", RectTransform.Fill(new Edges(0, 0, StageHeight, 0)), new Image { Color = Palette.Panel }).Object);
        frame.Title = "Faces";
        var caption = frame.Body.AddChild("Caption", new RectTransform(), new HorizontalLayoutGroup { Spacing = 24 }).Object;
        _nameText = caption.AddChild("Name", new RectTransform(), new Text { Content = _actorId.ToZeroPadding(5), IsBold = true, Wraps = false });
        _messageText = caption.AddChild("Message", new RectTransform(), new Text { MostLines = 1 });

        var ids = frame.Body.AddChild("Ids", new RectTransform(), new HorizontalLayoutGroup { Spacing = 12 }).Object;
        // The caption follows the typed id at once, even while the portrait of the former id is
        // still on the stage.
        AddIdField(frame, ids, _actorId, 5, id => (_actorId, _nameText.Content) = (id, id.ToZeroPadding(5)));
        AddIdField(frame, ids, _portraitId, 3, id => _portraitId = id);
        AddPositions(frame.AddTabs(), stage);

        var faces = frame.AddGrid(new Vector2(112, 64), DebugToggleContent.Template);
        faces.IsTight = true;
        _faceTypeListView = faces.View;
        _faceTypeListView.SelectionMode = ItemsSelectionMode.Single;
        _faceTypeListView.ItemClicked.Subscribe<DebugContentModel>(row =>
        {
            SetFaceType((FaceType)row.Obj);
            _messageText.Content = $"{row.Text} ({row.Obj})";
        });
        frame.AddButtonRow().Add("Create", null, () =>
        {
            CreateActor();
            // Runs after each creation, so the selection goes back to the first face along with
            // the new portrait.
            SetFaceTypeList();
        }, ButtonLook.Golden);
    }

    private static void AddIdField(PageFrame frame, QuarnObject row, int first, int digits, Action<int> changed)
    {
        var field = frame.AddField(first.ToZeroPadding(digits));
        // The frame places a new field in its own body; moving it into the row puts the two ids
        // side by side.
        field.Transform.SetParent(row.Transform, worldPositionStays: false);
        field.Object.GetComponent<LayoutElement>()!.Width = new LayoutSize(0, 0, 1);
        field.EditEnded += text =>
        {
            // Text that is no whole number is left standing in the field, and the former id stays
            // in force. A typed 7 becomes 00007 in a field of five digits.
            if (int.TryParse(text, out var id))
            {
                field.Text = id.ToZeroPadding(digits);
                changed(id);
            }
        };
    }

    private void AddPositions(TabRow tabs, QuarnObject stage)
    {
        foreach (var (label, place) in ((string, Alignment)[])[("Left", Alignment.LowerLeft), ("Center", Alignment.LowerCenter), ("Right", Alignment.LowerRight)])
        {
            var container = new QuarnObject(label, RectTransform.At(place, 440, StageHeight), stage);
            // The first container, Left, is the default, so Create works before any tab is
            // pressed.
            _actorContainer ??= container;
            // A portrait already shown stays where it is until Create makes a new one. Each tab
            // captures the container of its own pass through the loop.
            tabs.Add(label, null, () => _actorContainer = container);
        }
    }
}
